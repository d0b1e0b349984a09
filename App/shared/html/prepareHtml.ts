import type {Document} from '@native-html/render';
import {parseDocument} from 'htmlparser2';

import {adjustColors, type TextColors} from './adjustColors';
import {drawFormulas, type Typeset} from './formulas';
import {keepAllowed} from './keepAllowed';
import {keepContent} from './keepContent';
import {labelTexts} from './labelTexts';
import {limitDepth} from './limitDepth';
import {markFormulas} from './markFormulas';
import {simplifyMathML} from './mathml';
import {removeMargins} from './removeMargins';
import {removeScripts} from './removeScripts';
import {removeSizes} from './removeSizes';
import {tidyLists} from './tidyLists';
import {limitFormulas} from './limitFormulas';
import {type Author, linkAddresses, typedTextToHtml} from './typedText';
import {writeEmojis} from './writeEmojis';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  colors: TextColors;
  /** Without it, formulas are shown as their sources. */
  typeset?: Typeset;
  /** Who typed the text. If it is missing, the text is HTML that a system has written. */
  typedBy?: Author;
}

/** At so many tags, formulas and lines a student's text ends, because more of them would block the app. */
const MAX_PARTS = 5000;
const PART = /(?=<|!@|\\\[|\n)/;

/**
 * Turns a server's text into the document that the app draws.
 *
 * 1. A text that a person has typed becomes HTML.
 * 2. Formulas are marked. Elements that are nested too deep are removed, but their content stays.
 * 3. Of a student's text only what `keepAllowed` lists remains. In a text of the university, web addresses become
 *    links.
 * 4. Unknown elements, sizes, lists, margins and colours are adapted to the phone.
 * 5. Formulas are typeset.
 */
export function prepareHtml(
  html: string,
  {colors, typeset = () => null, typedBy, ...sizes}: Options,
): Document {
  const isStudents = typedBy === 'aluno';
  const text = isStudents ? html.split(PART, MAX_PARTS).join('') : html;
  const markup = typedBy ? typedTextToHtml(text, typedBy) : text;
  const document = parseDocument(markFormulas(markup).replace('style="<', ''));
  if (!isStudents) removeScripts(document);
  limitDepth(document);
  simplifyMathML(document);
  writeEmojis(document);
  if (typedBy === 'universidade') linkAddresses(document);
  keepContent(document);
  if (isStudents) keepAllowed(document);
  removeSizes(document, sizes.fontSize);
  tidyLists(document);
  removeMargins(document);
  adjustColors(document, colors);
  drawFormulas(document, isStudents ? limitFormulas(typeset, html) : typeset, sizes);
  labelTexts(document, sizes.lineHeight);
  return document;
}
