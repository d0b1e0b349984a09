import type {Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';

const ADDRESS = /:\/\/|www\.|[\p{L}\d]\.\p{L}{2}/iu;
const BEGUN_ADDRESS = /:\/\/|www\./i;
/** Begins with a small letter: in "Leia aqui.Obrigado" only a blank is missing. */
const SPLIT_ADDRESS = /:\/\/|www\.|[\p{L}\d]\.\p{Ll}{2}/u;
/** No address ends like these, but files that are shared by a link do. */
const FILE = /^[^/:@]+\.(pdf|(doc|ppt|xls)x?|txt|jpe?g|png|mp[34])$/i;

/** Without what a reader doesn't see, and marks on letters, which would divide an address. */
const visible = (text: string) => text.normalize('NFKC').replace(/[\s\p{C}\p{M}]/gu, '');

/** What stands before the first "/". Behind it the text may be shortened, or have "é" where the address has "%C3%A9". */
const site = (address: string) =>
  address
    .toLowerCase()
    .replace(/^(https?:\/\/|mailto:|tel:)/, '')
    .split(/[/?#]/)[0];

function readsLikeAnother(href: string, shown: string, before: string, after: string): boolean {
  if (BEGUN_ADDRESS.test(before)) return true;
  if (!ADDRESS.test(shown)) return SPLIT_ADDRESS.test(before + shown + after);
  return !FILE.test(shown) && (site(shown) !== site(href) || /^[.-]?[\p{L}\d]/u.test(after));
}

/**
 * If a link reads like another address, only the real address, written behind it, can be pressed. `before` and `after`
 * are the parts of its word outside the link, as in "www.norvel.example/<a>boleto</a>".
 */
export function showAddress(link: Element, before: string, after: string): void {
  const {href} = link.attribs;
  const [shown, ...around] = [DomUtils.textContent(link), before, after].map(visible);
  if (!readsLikeAnother(visible(href), shown, around[0], around[1])) return;
  Object.assign(link, {name: 'span', attribs: {}});
  // The text around the link may be too small to read.
  const address = `<a href="${escapeHtml(href)}" style="font-size:12px"> (${escapeHtml(href)})</a>`;
  DomUtils.append(link, parseDocument(address).children[0]);
}
