import type {Document} from '@native-html/render';
import {parseDocument} from 'htmlparser2';

import {adjustColors, type TextColors} from './adjustColors';
import {drawFormulas, type Typeset} from './formulas';
import {keepContent} from './keepContent';
import {labelTexts} from './labelTexts';
import {limitDepth} from './limitDepth';
import {markFormulas} from './markFormulas';
import {simplifyMathML} from './mathml';
import {removeMargins} from './removeMargins';
import {removeScripts} from './removeScripts';
import {removeSizes} from './removeSizes';
import {tidyLists} from './tidyLists';
import {type Author, linkAddresses, removeFrames, typedTextToHtml} from './typedText';
import {writeEmojis} from './writeEmojis';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  colors: TextColors;
  typeset?: Typeset;
  /** Who typed the text. If it is missing, the text is HTML that a system has written. */
  typedBy?: Author;
}

/**
 * Turns a server's text into the document that the app draws.
 *
 * 1. A text that a person has typed becomes HTML.
 * 2. Formulas are marked, and scripts are removed. Elements that are nested too deep are removed as well, but their
 *    content stays.
 * 3. In a student's text, links replace embedded pages. In a text of the university, web addresses become links.
 * 4. Unknown elements, sizes, lists, margins and colours are adapted to the phone.
 * 5. If the text contains formulas, they are typeset.
 */
export function prepareHtml(html: string, {colors, typeset, typedBy, ...sizes}: Options): Document {
  const markup = typedBy ? typedTextToHtml(html, typedBy) : html;
  const document = parseDocument(markFormulas(markup).replace('style="<', ''));
  removeScripts(document);
  limitDepth(document);
  simplifyMathML(document);
  writeEmojis(document);
  if (typedBy === 'aluno') removeFrames(document);
  if (typedBy === 'universidade') linkAddresses(document);
  keepContent(document);
  removeSizes(document, sizes.fontSize);
  tidyLists(document);
  removeMargins(document);
  adjustColors(document, colors);
  if (typeset) {
    drawFormulas(document, typeset, sizes);
    labelTexts(document, sizes.lineHeight);
  }
  return document;
}
