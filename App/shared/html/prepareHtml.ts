/*
 * Turns a text's HTML, or the plain text a person typed, into the document tree that the renderer
 * draws. Formulas are marked in the string before parsing; after that, each step changes the same
 * tree in place, so their order matters. A student's text is cut to a number of parts first and
 * passes through `keepAllowed`, while other texts pass through `removeScripts`.
 */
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
import {writeStyles} from './writeStyles';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  colors: TextColors;
  /** Without it, formulas are shown as text. */
  typeset?: Typeset;
  /** Missing if a system has written the text, as HTML. */
  typedBy?: Author;
}

/** More tags, formulas, addresses and lines of a student's text would block the app. */
const MAX_PARTS = 5000;
/**
 * Matches only the position before a part, so splitting and joining loses no characters: "a<b"
 * becomes "a" and "<b". Only what follows the 5000th part is dropped.
 */
const PART = /(?=<|!@|\\\[|\n|:\/\/|www\.)/i;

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
  writeStyles(document);
  if (typedBy) linkAddresses(document);
  keepContent(document);
  if (isStudents) keepAllowed(document);
  removeSizes(document, sizes.fontSize);
  tidyLists(document);
  removeMargins(document);
  adjustColors(document, colors);
  // Comes after `removeSizes` and `adjustColors`, which therefore never change the sizes and
  // colours of drawn formulas.
  drawFormulas(document, isStudents ? limitFormulas(typeset, html) : typeset, sizes);
  labelTexts(document, sizes.lineHeight);
  return document;
}
