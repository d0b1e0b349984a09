/*
 * Reduces HTML to plain text. While it is still a string, line breaks and blanks go in before the
 * tags that separate lines and cells. The parsed tree is then changed until formulas and indices
 * are plain spans, and innerText collects what remains.
 */
import type {Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {escapeLessThan} from './escapeLessThan';
import {limitDepth} from './limitDepth';
import {withoutFormulaMarks} from './markFormulas';
import {readMathML, simplifyMathML} from './mathml';
import {writeEmojis} from './writeEmojis';
import {writeStyles} from './writeStyles';

const LINE = /<\/?(?:br|p|div|center|li|d[dt]|tr|table|h[1-6]|hr|pre|blockquote|option|legend|summary)\b/gi;
const CELL = /<t[dh]\b/gi;
/**
 * The position here selects the sign in RAISED, so the three strings must stay aligned: "2" at 2
 * gives "²", while hyphen and minus at 11 and 12 both give "⁻".
 */
const LETTERS = '0123456789+-−nao';
const RAISED: Record<string, string> = {sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻⁻ⁿªº', sub: '₀₁₂₃₄₅₆₇₈₉₊₋₋ₙₐₒ'};

/** No index, but a footnote, a trademark or a moved sentence. */
const NOTE = /^[[®]|^[^]{30}/;

/** Writes "x²", but "x^(a+b)", for which there are no such letters. */
function readIndex(element: Element): string {
  // Undefined for a formula, which therefore goes to readMathML unless it is empty.
  const signs = RAISED[element.name];
  const text = DomUtils.textContent(element).trim();
  const letters = [...text].map(letter => signs?.[LETTERS.indexOf(letter)]);
  if (letters.every(Boolean)) return letters.join('');
  return signs && NOTE.test(text) ? text : readMathML(element);
}

export function textWithoutHtml(html: string): string {
  // Some servers send a text that consists of digits as a number.
  const lines = escapeLessThan(withoutFormulaMarks(String(html)))
    .replace(LINE, '\n$&')
    .replace(CELL, ' $&');
  const document = parseDocument(lines);
  limitDepth(document);
  simplifyMathML(document);
  writeEmojis(document);
  writeStyles(document);
  const isWritten = (name: string) => /^(math|su[bp]|template|xml)$/.test(name);
  // Reversed, inner elements come first: an index within another is already text when the outer
  // one is read.
  for (const element of DomUtils.getElementsByTagName(isWritten, document).reverse()) {
    const text = /^(template|xml)$/.test(element.name) ? '' : readIndex(element);
    Object.assign(element, {name: 'span', children: parseDocument(escapeHtml(text)).children});
  }
  return DomUtils.innerText(document.children)
    .replace(/\s*\n\s*/g, '\n')
    .trim();
}
