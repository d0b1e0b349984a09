import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {escapeLessThan} from './escapeLessThan';
import {limitDepth} from './limitDepth';
import {withoutFormulaMarks} from './markFormulas';
import {readMathML, simplifyMathML} from './mathml';
import {writeEmojis} from './writeEmojis';

const LINE = /<\/?(?:br|p|div|center|li|d[dt]|tr|table|h[1-6]|hr|pre|blockquote|option|legend|summary)\b/gi;
const CELL = /<t[dh]\b/gi;
const EXPONENT = /<sup>([\d-]+)<\/sup>/gi;
const EXPONENTS = '⁰¹²³⁴⁵⁶⁷⁸⁹';

export function textWithoutHtml(html: string): string {
  // Some servers send a text that consists of digits as a number.
  const lines = escapeLessThan(withoutFormulaMarks(String(html)))
    .replace(LINE, '\n$&')
    .replace(CELL, ' $&')
    .replace(EXPONENT, (_, digits: string) => digits.replace(/./g, digit => EXPONENTS[Number(digit)] ?? '⁻'));
  const document = parseDocument(lines);
  limitDepth(document);
  simplifyMathML(document);
  writeEmojis(document);
  for (const element of DomUtils.getElementsByTagName(name => /^(math|template|xml)$/.test(name), document)) {
    const formula = element.name === 'math' ? escapeHtml(readMathML(element)) : '';
    element.children = parseDocument(formula).children;
  }
  return DomUtils.innerText(document.children)
    .replace(/\s*\n\s*/g, '\n')
    .trim();
}
