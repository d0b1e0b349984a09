import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {isBlock} from './elementModels';
import {mudarEstilo} from './estilo';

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

/** On a phone all lines of a text are as high as its last part says: each part must leave room for the tallest formula. */
function growLines(text: Element, formulas: Element[], lineHeight: number) {
  const line = Math.max(lineHeight, ...formulas.map(({attribs}) => Number(attribs.line)));
  for (const part of DomUtils.getElementsByTagName('*', text))
    if (part === text || part.attribs.style) mudarEstilo(part, 'line-height', `${line}px`);
}

/**
 * Puts each text with formulas into an element of its own, whose lines are high enough for them. Its name holds them in
 * their place: a screen reader would tell the text first and its formulas afterwards.
 */
export function nomearTextos(document: Document, lineHeight: number): void {
  const nomeadas = new Set<Element>();
  for (const formula of DomUtils.getElementsByTagName('mathjax', document)) {
    if (nomeadas.has(formula)) continue;
    const linha = linhaDe(formula);
    const [texto] = parseDocument('<span></span>').children as Element[];
    DomUtils.prepend(linha[0], texto);
    for (const node of linha) DomUtils.appendChild(texto, node);
    texto.attribs['aria-label'] = falar(texto).replace(/\s+/g, ' ').trim();
    const formulas = DomUtils.getElementsByTagName('mathjax', texto);
    for (const dita of formulas) nomeadas.add(dita);
    growLines(texto, formulas, lineHeight);
  }
}
