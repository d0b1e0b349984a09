import type {Document} from '@native-html/render';
import {DomUtils, ElementType, parseDocument} from 'htmlparser2';

import {completeAddress} from '../../core/platform/phone/completeAddress';
import {escapeHtml} from '../../core/texts/escapeHtml';
import {escapeLessThan} from './escapeLessThan';
import {parentsOf} from './parentsOf';

/** Who typed a text. Only the university may embed pages in it. */
export type Author = 'aluno' | 'universidade';

const MARKUP = /<\/[a-z]|<(br|hr|img)\b/i;
// Paragraphs may stay open. Students write of such a tag, too.
const PARAGRAPH = /<p[\s>]/i;
const OWN_LINES = /<(br|hr|p|div|h\d|[uod]l|table|pre|blockquote)\b/i;
const AMPERSAND = /&(?!(?:[a-z]+\d*|#\d+|#x[\da-f]+);)/gi;

/**
 * What a person typed, as HTML: on a phone as plain text, on the university's pages with an editor that writes HTML.
 * Lines stay lines, and neither "a<b" nor "&copy=1" in an address is code.
 */
export function typedTextToHtml(text: string, author: Author): string {
  const html = escapeLessThan(text);
  const hasMarkup = MARKUP.test(html) || (author === 'universidade' && PARAGRAPH.test(html));
  const sound = (hasMarkup ? html : text.replaceAll('<', '&lt;')).replace(AMPERSAND, '&amp;');
  return OWN_LINES.test(sound) ? sound : `<div style="white-space:pre">${sound}</div>`;
}

// Foreign elements too: a browser, which draws the tables, finds others in them than the parser here.
const REMOVED = /^(input|button|select|textarea|style|link|svg|math|video|audio)$/;

/** No page of a stranger opens within a student's text: a link to it takes its place. Nor are there any forms. */
export function removeFrames(document: Document): void {
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (REMOVED.test(element.name)) DomUtils.removeElement(element);
    if (element.name === 'form') element.name = 'div';
    if (element.name !== 'iframe') continue;
    const src = escapeHtml(element.attribs.src);
    DomUtils.replaceElement(element, parseDocument(`<a href="${src}">${src}</a>`).children[0]);
  }
}

// Brackets belong to an address in pairs only, and a full stop never ends one.
const ADDRESS =
  /\b((?:https?:\/\/|www\.)(?:\([^\s()<>]*\)|[^\s()<>"“”])*(?:\([^\s()<>]*\)|[^\s()<>"“”.…,;:!?'’*\]}]))/gi;
const WITHOUT_LINKS = /^(a|mathjax|math|svg|style)$/;

/** An address in the text becomes a link: on a phone it couldn't even be copied. */
export function linkAddresses(document: Document): void {
  for (const text of DomUtils.filter(({type}) => type === ElementType.Text, document)) {
    const parts = DomUtils.textContent(text).split(ADDRESS);
    if (parts.length === 1 || parentsOf(text).some(({name}) => WITHOUT_LINKS.test(name))) continue;
    const html = parts
      .map(escapeHtml)
      .map((part, index) => (index % 2 ? `<a href="${completeAddress(part)}">${part}</a>` : part))
      .join('');
    DomUtils.replaceElement(text, parseDocument(`<span>${html}</span>`).children[0]);
  }
}
