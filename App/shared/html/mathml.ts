import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {parentsOf} from './parentsOf';

const group = (part = '') => (/^(?:.|[\p{L}\p{N}.,]*)$/u.test(part) ? part : `(${part})`);

const FORMS: Record<string, (parts: string[]) => string> = {
  mfrac: ([first, second]) => `${group(first)}/${group(second)}`,
  msup: ([base, above]) => `${group(base)}^${group(above)}`,
  sup: parts => `^${group(parts.join(''))}`,
  sub: parts => `_${group(parts.join(''))}`,
  msub: ([base, below]) => `${group(base)}_${group(below)}`,
  munder: ([base, below]) => `${group(base)}_${group(below)}`,
  msubsup: ([base, below, above]) => `${group(base)}_${group(below)}^${group(above)}`,
  munderover: ([base, below, above]) => `${group(base)}_${group(below)}^${group(above)}`,
  msqrt: parts => `√(${parts.join('')})`,
  mroot: ([base, degree]) => `${group(base)}^(1/${degree})`,
  mfenced: parts => `(${parts.join(', ')})`,
  mtr: parts => `${parts.join(' ')}; `,
};

/**
 * Writes a MathML formula as one line of text. Fractions, roots and exponents get signs of their own: otherwise the
 * fraction of 1 and 2 would read "12".
 */
export function readMathML({name, children}: Element): string {
  const parts = children
    .filter(child => 'children' in child || DomUtils.textContent(child).trim())
    .map(child => ('children' in child ? readMathML(child as Element) : DomUtils.textContent(child).trim()));
  return (FORMS[name] ?? (parts => parts.join('')))(parts);
}

const FORMULA = /^(\w+:)?math$/;
const FRAME = /^(span|mjx-)/;

/**
 * Prepares MathML that was copied from other sites. Removes the prefix before the names of its elements. Also removes
 * the second version of each formula, which those sites hide with their own style sheets.
 */
export function simplifyMathML(document: Document): void {
  for (const formula of DomUtils.getElementsByTagName(name => FORMULA.test(name), document) as Element[]) {
    // Skips a formula that stood within another formula. The loop below has already renamed it to `mrow`, as a part
    // of the outer formula.
    if (!FORMULA.test(formula.name)) continue;
    for (const part of DomUtils.getElementsByTagName('*', formula.children)) {
      part.name = part.name.replace(/^.*:/, '').replace(FORMULA, 'mrow');
      // Removes annotations. They are meant for other programs, and can contain any HTML.
      if (part.name.startsWith('annotation')) DomUtils.removeElement(part);
    }
    formula.name = 'math';
    const [inner, outer] = parentsOf(formula).filter(({name}, level) => level < 2 && FRAME.test(name));
    const repeated = outer?.children.filter(
      neighbour => 'attribs' in neighbour && neighbour.attribs['aria-hidden'] === 'true',
    );
    if (!repeated?.length) continue;
    repeated.forEach(DomUtils.removeElement);
    delete inner.attribs.style;
  }
}
