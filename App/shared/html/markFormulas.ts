import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {limitDepth} from './limitDepth';

// Matches the source of a formula, which stands between "!@" and "@!". The source may end with a "!": in "!@5!@!" it
// is "5!". If another "!@" follows before the "@!", the formula begins only there.
const TEX = '((?:(?!@!|!@(?!!))[^])*)';
// Matches a formula between "\[" and "\]". In "\\[4pt]", which is a line break, the "\[" begins no formula. After a
// quotation mark or a "(" it doesn't either, because it is program code there.
const BRACKETED = String.raw`(?<!\\|['"(]|&quot;|&#0?39;)\\\[((?:[^\\]|\\[^[\]])*)\\\]`;
const CODE = '<(/?)(?:pre|code)(?=[\\s>])';
const MARKED = new RegExp(`!!@${TEX}@!!|!@${TEX}@!|${BRACKETED}|${CODE}`, 'gi');
// Matches each "<" in a formula that doesn't begin a tag and so means "less than".
const LESS_THAN = /<(?!\/?[a-z][^<>]*>)/gi;
const LINE = /<(?:br|p|div|li)\b/gi;

/**
 * Returns the TeX source of a formula, without HTML. Each line of the formula may stand in a paragraph of its own,
 * because some editors write it so.
 */
function texOf(html: string): string {
  const document = parseDocument(html.replace(LESS_THAN, '&lt;').replace(LINE, '\n$&'));
  limitDepth(document);
  return DomUtils.textContent(document);
}

/**
 * Matches words and numbers between "\[" and "\]", which are no formula. Markdown writes ordinary square brackets in
 * this way, as in "\[sic\]", "\[1, 2\]" and "\[SILVA, 2010\]".
 */
const WORDS = /^(?:[\s.…()]*|[\d\s,;–-]*|(?=[^]*\p{L}{3})[\p{L}\d\s.,]*)$/u;

function replaceFormulas(html: string, write: (formula: string, isDisplayed: boolean) => string): string {
  let isCode = false;
  return html.replace(
    MARKED,
    (source: string, displayed?: string, inline?: string, bracketed?: string, codeEnd?: string) => {
      if (codeEnd !== undefined) isCode = !codeEnd;
      else if (bracketed === undefined || !(isCode || WORDS.test(texOf(bracketed))))
        return write(displayed ?? inline ?? bracketed ?? '', inline === undefined);
      return source;
    },
  );
}

/**
 * Turns each formula of a text into a `mathjax` element. A formula between "!!@" and "@!!" or between "\[" and "\]"
 * gets a line of its own. A formula between "!@" and "@!" stays within the text.
 */
export const markFormulas = (html: string): string =>
  replaceFormulas(
    html,
    (formula, isDisplayed) =>
      `<mathjax${isDisplayed ? ' displayed' : ''}>!${escapeHtml(texOf(formula))}!</mathjax>`,
  );

/** Removes the marks around the formulas, for a text in which formulas aren't drawn. */
export const withoutFormulaMarks = (html: string): string => replaceFormulas(html, formula => formula);
