import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';

// Up to the closing mark, which may follow a "!" of the formula itself, and past no further opening one.
const TEX = '((?:(?!@!|!@(?!!))[^])*)';
// Between "\[" and "\]". Within it "\\[4pt]" is a line break; after a quote or "(", and in an element for
// programs, the "\[" belongs to a program.
const BRACKETED = String.raw`(?<!\\|['"(]|&quot;|&#0?39;)\\\[((?:[^\\]|\\[^[\]])*)\\\]`;
const CODE = '<(/?)(?:pre|code)(?=[\\s>])';
const MARKED = new RegExp(`!!@${TEX}@!!|!@${TEX}@!|${BRACKETED}|${CODE}`, 'gi');
// A "<" that opens no tag belongs to the formula.
const LESS_THAN = /<(?!\/?[a-z][^<>]*>)/gi;
const LINE = /<(?:br|p|div|li)\b/gi;

/** A formula without its HTML: an editor may have put each of its lines into a paragraph of its own. */
const texOf = (html: string) =>
  DomUtils.textContent(parseDocument(html.replace(LESS_THAN, '&lt;').replace(LINE, '\n$&')));

/** Markdown writes "[...]", "[sic]", "[1, 2]" and "[SILVA, 2010]" with the same brackets. */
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
 * Each formula between "!!@" and "@!!" or "\[" and "\]" (displayed) or "!@" and "@!" (inline) becomes a `mathjax`
 * element.
 */
export const markFormulas = (html: string): string =>
  replaceFormulas(
    html,
    (formula, isDisplayed) =>
      `<mathjax${isDisplayed ? ' displayed' : ''}>!${escapeHtml(texOf(formula))}!</mathjax>`,
  );

/** The formulas as they were typed, for a text that draws none. */
export const withoutFormulaMarks = (html: string): string => replaceFormulas(html, formula => formula);
