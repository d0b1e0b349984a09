import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';

// The source of a formula between "!@" and "@!". It may end with a "!", as in "!@5!@!", and it never contains another
// "!@".
const TEX = '((?:(?!@!|!@(?!!))[^])*)';
// A formula between "\[" and "\]". A "\\[4pt]" within it is a line break. A "\[" is program code and begins no
// formula if it follows a quotation mark or a "(", or stands in a `pre` or `code` element.
const BRACKETED = String.raw`(?<!\\|['"(]|&quot;|&#0?39;)\\\[((?:[^\\]|\\[^[\]])*)\\\]`;
const CODE = '<(/?)(?:pre|code)(?=[\\s>])';
const MARKED = new RegExp(`!!@${TEX}@!!|!@${TEX}@!|${BRACKETED}|${CODE}`, 'gi');
// A "<" in a formula that means "less than", because no tag begins with it.
const LESS_THAN = /<(?!\/?[a-z][^<>]*>)/gi;
const LINE = /<(?:br|p|div|li)\b/gi;

/**
 * Returns the TeX source of a formula, without HTML. Each line of the formula may stand in a paragraph of its own,
 * because some editors write it so.
 */
const texOf = (html: string) =>
  DomUtils.textContent(parseDocument(html.replace(LESS_THAN, '&lt;').replace(LINE, '\n$&')));

/**
 * Matches words and numbers, which are no formula. Markdown writes "[...]", "[sic]", "[1, 2]" and "[SILVA, 2010]"
 * with the same "\[" and "\]".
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
