import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {limitDepth} from './limitDepth';

// May end with a "!", as in "!@5!@!". If another "!@" follows before the "@!", the formula begins only there.
const TEX = '((?:(?!@!|!@(?!!))[^])*)';
// The "\[" in "\\[4pt]" belongs to a line break, and after a quotation mark or "(" to program code.
const BRACKETED = String.raw`(?<!\\|['"(]|&quot;|&#0?39;)\\\[((?:[^\\]|\\[^[\]])*)\\\]`;
const CODE = '<(/?)(?:pre|code)(?=[\\s>])';
const MARKED = new RegExp(`!!@${TEX}@!!|!@${TEX}@!|${BRACKETED}|${CODE}`, 'gi');
const LESS_THAN = /<(?!\/?[a-z][^<>]*>)/gi;
const LINE = /<(?:br|p|div|li)\b/gi;

/** Some editors write each line of a formula into a paragraph of its own. */
function texOf(html: string): string {
  const document = parseDocument(html.replace(LESS_THAN, '&lt;').replace(LINE, '\n$&'));
  limitDepth(document);
  return DomUtils.textContent(document);
}

/** Markdown writes ordinary square brackets so, as in "\[sic\]", "\[1, 2\]" and "\[SILVA, 2010\]". */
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

/** Formulas between "!!@" and "@!!" or "\[" and "\]" get a line of their own. */
export const markFormulas = (html: string): string =>
  replaceFormulas(
    html,
    (formula, isDisplayed) =>
      `<mathjax${isDisplayed ? ' displayed' : ''}>!${escapeHtml(texOf(formula))}!</mathjax>`,
  );

export const withoutFormulaMarks = (html: string): string => replaceFormulas(html, formula => formula);
