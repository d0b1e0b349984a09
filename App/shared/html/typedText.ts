import type {Document} from '@native-html/render';
import {DomUtils, ElementType, parseDocument} from 'htmlparser2';

import {completeAddress} from '@/core/platform/phone/completeAddress';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {escapeLessThan} from './escapeLessThan';
import {parentsOf} from './parentsOf';

export type Author = 'aluno' | 'universidade';

const MARKUP = /<\/[a-z]|<(br|hr|img)\b/i;
// Shows that a text of the university is HTML. A student may only be writing about "<p>".
const PARAGRAPH = /<p[\s>]/i;
// As in "entre <b> e </b>". An editor leaves no blanks on both sides of its tags, unless they enclose the whole text.
const MENTIONED = /(?<=^|[ "'“‘`(,/])<\/?\w[^<>:]*>(?=$|[ "'”’`),.;:!?/])/g;
const ENCLOSED = /^\s*<(\w+)\b[^]*<\/\1>\s*$/;
// No editor writes one, so a student who posts it shows a program.
const SCRIPT = /<script\b/i;
const OWN_LINES = /<(br|hr|p|div|h\d|[uod]l|table|pre|blockquote)\b/i;
const AMPERSAND = /&(?!(?:[a-z]+\d*|#\d+|#x[\da-f]+);)/gi;

/** The app sends plain text, while the editor on the university's website writes HTML. */
export function typedTextToHtml(text: string, author: Author): string {
  const html = escapeLessThan(text);
  const isMentioned =
    author === 'aluno' &&
    (SCRIPT.test(html) || (!ENCLOSED.test(html) && !html.replace(MENTIONED, '').includes('<')));
  const hasMarkup =
    (author === 'universidade' && PARAGRAPH.test(html)) || (MARKUP.test(html) && !isMentioned);
  const sound = (hasMarkup ? html : text.replaceAll('<', '&lt;')).replace(AMPERSAND, '&amp;');
  return OWN_LINES.test(sound) ? sound : `<div style="white-space:pre">${sound}</div>`;
}

// A round bracket belongs to an address only with its counterpart, and a punctuation mark at the end doesn't.
const ADDRESS =
  /\b((?:https?:\/\/|www\.)(?:\([^\s()<>]*\)|[^\s()<>"“”])*(?:\([^\s()<>]*\)|[^\s()<>"“”.…,;:!?'’*\]}]))/gi;
const WITHOUT_LINKS = /^(a|mathjax|math|svg|style)$/;

/** On a phone, an address that is no link can be neither opened nor copied. */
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
