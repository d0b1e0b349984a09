import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {parentsOf} from './parentsOf';

const grupo = (parte = '') => (/^(?:.|[\p{L}\p{N}.,]*)$/u.test(parte) ? parte : `(${parte})`);

const FORMAS: Record<string, (partes: string[]) => string> = {
  mfrac: ([um, dois]) => `${grupo(um)}/${grupo(dois)}`,
  msup: ([base, acima]) => `${grupo(base)}^${grupo(acima)}`,
  sup: partes => `^${grupo(partes.join(''))}`,
  sub: partes => `_${grupo(partes.join(''))}`,
  msub: ([base, abaixo]) => `${grupo(base)}_${grupo(abaixo)}`,
  munder: ([base, abaixo]) => `${grupo(base)}_${grupo(abaixo)}`,
  msubsup: ([base, abaixo, acima]) => `${grupo(base)}_${grupo(abaixo)}^${grupo(acima)}`,
  munderover: ([base, abaixo, acima]) => `${grupo(base)}_${grupo(abaixo)}^${grupo(acima)}`,
  msqrt: partes => `√(${partes.join('')})`,
  mroot: ([base, indice]) => `${grupo(base)}^(1/${indice})`,
  mfenced: partes => `(${partes.join(', ')})`,
  mtr: partes => `${partes.join(' ')}; `,
};

/** A formula in one line: the quotient of 1 and 2 is no 12. */
export function lerMathML({name, children}: Element): string {
  const partes = children
    .filter(child => 'children' in child || DomUtils.textContent(child).trim())
    .map(child => ('children' in child ? lerMathML(child as Element) : DomUtils.textContent(child).trim()));
  return (FORMAS[name] ?? (todas => todas.join('')))(partes);
}

const FORMULA = /^(\w+:)?math$/;
const MOLDURA = /^(span|mjx-)/;

/** Other sites put a prefix before the names, and draw each formula a second time, which their own styles tell apart. */
export function simplificarMathML(document: Document): void {
  for (const formula of DomUtils.getElementsByTagName(name => FORMULA.test(name), document) as Element[]) {
    // One within another has been renamed with it.
    if (!FORMULA.test(formula.name)) continue;
    for (const parte of DomUtils.getElementsByTagName('*', formula.children)) {
      parte.name = parte.name.replace(/^.*:/, '').replace(FORMULA, 'mrow');
      // Meant for other programs, and free to hold any HTML.
      if (parte.name.startsWith('annotation')) DomUtils.removeElement(parte);
    }
    formula.name = 'math';
    const [interna, externa] = parentsOf(formula).filter(({name}, nivel) => nivel < 2 && MOLDURA.test(name));
    const desenhos = externa?.children.filter(
      vizinho => 'attribs' in vizinho && vizinho.attribs['aria-hidden'] === 'true',
    );
    if (!desenhos?.length) continue;
    desenhos.forEach(DomUtils.removeElement);
    delete interna.attribs.style;
  }
}
