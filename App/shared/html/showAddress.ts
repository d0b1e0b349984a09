import type {Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';

const LIKE_ADDRESS = /:\/\/|www\.|[\p{L}\d]\.\p{L}{2,}/u;
const BEGUN_ADDRESS = /:\/\/|www\./i;

/** Removes what a reader doesn't see, and what "www.norvel.example" and "https://www.norvel.example/" differ in. */
const bare = (address: string) =>
  address
    .normalize('NFKC')
    .replace(/[\s\p{C}]/gu, '')
    .toLowerCase()
    .replace(/^(https?:\/\/|mailto:|tel:)|\/$/g, '');

/**
 * Adds its real address to a link that reads like another one. `before` is the beginning of the word in which the link
 * stands, as in "www.norvel.example/<a>boleto</a>".
 */
export function showAddress(link: Element, before: string): void {
  const {href} = link.attribs;
  const [shown, real] = [DomUtils.textContent(link), href].map(bare);
  const isReal = real.startsWith(shown) && /^([/?#]|$)/.test(real.slice(shown.length));
  if (!LIKE_ADDRESS.test(shown) ? !BEGUN_ADDRESS.test(before) : isReal) return;
  // With a size of its own, since the text around the link may be too small to read.
  const address = `<span style="font-size:12px"> (${escapeHtml(href)})</span>`;
  DomUtils.appendChild(link, parseDocument(address).children[0]);
}
