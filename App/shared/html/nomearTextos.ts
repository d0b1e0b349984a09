import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {isBlock} from './elementModels';

type Node = Element['children'][number];

/** Whether it stands in a line, and all that it holds. */
const flNaLinha = (node: Node) => !DomUtils.existsOne(({name}) => isBlock(name), [node]);

/** All that the renderer draws as one text with a formula. */
function linhaDe(formula: Element): Node[] {
  let node: Node = formula;
  while (node.parent && 'attribs' in node.parent && flNaLinha(node.parent)) node = node.parent;
  const linha: Node[] = [node];
  for (let antes = node.prev; antes && flNaLinha(antes); antes = antes.prev) linha.unshift(antes);
  for (let depois = node.next; depois && flNaLinha(depois); depois = depois.next) linha.push(depois);
  return linha;
}

function falar(node: Node): string {
  if (!('attribs' in node)) return DomUtils.textContent(node);
  const {name, attribs, children} = node;
  const texto = attribs.tex ?? children.map(falar).join('');
  return name === 'br' ? ' ' : name === 'sup' ? `^${texto}` : texto;
}

/** A screen reader would tell a text first and its formulas afterwards: the text's name holds them in their place. */
export function nomearTextos(document: Document): void {
  const nomeadas = new Set<Element>();
  for (const formula of DomUtils.getElementsByTagName('mathjax', document)) {
    if (nomeadas.has(formula)) continue;
    const linha = linhaDe(formula);
    const [texto] = parseDocument('<span></span>').children as Element[];
    DomUtils.prepend(linha[0], texto);
    for (const node of linha) DomUtils.appendChild(texto, node);
    texto.attribs['aria-label'] = falar(texto).replace(/\s+/g, ' ').trim();
    for (const dita of DomUtils.getElementsByTagName('mathjax', texto)) nomeadas.add(dita);
  }
}
