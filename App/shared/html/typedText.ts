import type {Document} from '@native-html/render';
import {DomUtils, ElementType, parseDocument} from 'htmlparser2';

import {completeAddress} from '@/core/platform/phone/completeAddress';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {escapeLessThan} from './escapeLessThan';
import {parentsOf} from './parentsOf';

/** Who typed a text. Of a student's text only what `keepAllowed` lists is drawn. */
export type Author = 'aluno' | 'universidade';

const MARKUP = /<\/[a-z]|<(br|hr|img)\b/i;
// In a text of the university, a "<p>" without an end tag shows that the text is HTML. In a student's text it
// doesn't, because the student may be writing about HTML.
const PARAGRAPH = /<p[\s>]/i;
const OWN_LINES = /<(br|hr|p|div|h\d|[uod]l|table|pre|blockquote)\b/i;
const AMPERSAND = /&(?!(?:[a-z]+\d*|#\d+|#x[\da-f]+);)/gi;

/**
 * Turns a text that a person has typed into HTML. The app sends plain text, while the editor on the university's
 * website writes HTML. Line breaks are kept, and signs as in "a<b" or "&copy=1" are shown as typed.
 */
export function typedTextToHtml(text: string, author: Author): string {
  const html = escapeLessThan(text);
  const hasMarkup = MARKUP.test(html) || (author === 'universidade' && PARAGRAPH.test(html));
  const sound = (hasMarkup ? html : text.replaceAll('<', '&lt;')).replace(AMPERSAND, '&amp;');
  return OWN_LINES.test(sound) ? sound : `<div style="white-space:pre">${sound}</div>`;
}

// Finds web addresses. A bracket belongs to an address only together with its counterpart. A punctuation mark at the
// end doesn't belong to the address.
const ADDRESS =
  /\b((?:https?:\/\/|www\.)(?:\([^\s()<>]*\)|[^\s()<>"“”])*(?:\([^\s()<>]*\)|[^\s()<>"“”.…,;:!?'’*\]}]))/gi;
const WITHOUT_LINKS = /^(a|mathjax|math|svg|style)$/;

/**
 * Turns the web addresses in a text into links. Without that the student could neither open nor copy them on a phone.
 */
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
