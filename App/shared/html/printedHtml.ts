/*
 * Turns a text's HTML into an HTML string for a page, with formulas drawn at a fixed letter size
 * of 14. Sizes, margins and colours stay out of its steps, unlike in `prepareHtml`.
 */
import {DomUtils, parseDocument} from 'htmlparser2';

import {drawFormulas} from './formulas';
import {keepContent} from './keepContent';
import {limitDepth} from './limitDepth';
import {markFormulas} from './markFormulas';
import {simplifyMathML} from './mathml';
import {removeScripts} from './removeScripts';
import {typeset} from './typeset';
import {writeEmojis} from './writeEmojis';
import {writeStyles} from './writeStyles';

export function printedHtml(html: string): string {
  const document = parseDocument(markFormulas(html));
  removeScripts(document);
  limitDepth(document);
  simplifyMathML(document);
  writeEmojis(document);
  writeStyles(document);
  keepContent(document, true);
  drawFormulas(document, typeset, {fontSize: 14, isPage: true});
  // With `utf8`, letters such as "é" are written unchanged, not as numbered entities.
  return DomUtils.getOuterHTML(document, {encodeEntities: 'utf8'});
}
