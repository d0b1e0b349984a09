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

/** Writes "1/2" for a fraction, whose text alone would read "12". */
export function readMathML({name, children}: Element): string {
  const parts = children
    .filter(child => 'children' in child || DomUtils.textContent(child).trim())
    .map(child => ('children' in child ? readMathML(child as Element) : DomUtils.textContent(child).trim()));
  return (FORMS[name] ?? (parts => parts.join('')))(parts);
}

const FORMULA = /^(\w+:)?math$/;
const FRAME = /^(span|mjx-)/;

/** Some sites write each formula twice, and hide one version with style sheets that are missing here. */
export function simplifyMathML(document: Document): void {
  for (const formula of DomUtils.getElementsByTagName(name => FORMULA.test(name), document)) {
    // Already renamed to `mrow`, as a part of the formula around it.
    if (!FORMULA.test(formula.name)) continue;
    for (const part of DomUtils.getElementsByTagName('*', formula.children)) {
      part.name = part.name.replace(/^.*:/, '').replace(FORMULA, 'mrow');
      // Annotations are meant for other programs, and can contain any HTML.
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
