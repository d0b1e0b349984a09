import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {completeAddress} from '@/core/platform/phone/completeAddress';
import {schemeOf} from '@/core/platform/phone/forbiddenAddress';
import {escapeHtml} from '@/core/texts/escapeHtml';
import {isBlock} from './elementModels';
import {WITHOUT_TEXT} from './keepContent';
import {readMathML} from './mathml';
import {showAddress} from './showAddress';
import {readStyle, writeStyle} from './style';

const ELEMENT =
  /^(a|abbr|b|big|blockquote|br|caption|center|cite|code|col|colgroup|dd|del|dfn|div|dl|dt|em|figcaption|figure|font|h[1-6]|hr|i|img|ins|kbd|li|mark|mathjax|ol|p|pre|q|s|samp|small|span|strike|strong|su[bp]|table|tbody|td|tfoot|th|thead|tr|tt|u|ul|var)$/;

const TEXT = /^[^]{0,500}$/;
const NUMBER = /^-?\d{1,6}$/;
const CELLS = /^\d{1,2}$/;
const WORD = /^#?[\w-]{1,20}$/;
const LENGTH = /^(?!\d{5})[\d.]{1,12}\s*(%|[a-z]{0,3})$/i;
const LETTER = new RegExp(`${LENGTH.source}|^((xx?-)?(small|large)|medium)$`, 'i');
const COLOR = /^(#?\w{3,20}|(rgb|hsl)a?\(([\d.]{1,8}%?[, ]*){3,4}\))$/i;

const ATTRIBUTES = new Map([
  ['align', WORD],
  ['alt', TEXT],
  ['bgcolor', WORD],
  ['border', CELLS],
  ['color', WORD],
  ['colspan', CELLS],
  ['displayed', TEXT],
  ['height', LENGTH],
  ['rowspan', CELLS],
  ['start', NUMBER],
  ['type', WORD],
  ['value', NUMBER],
  ['width', LENGTH],
]);
const PROPERTIES = new Map([
  ['background', COLOR],
  ['background-color', COLOR],
  ['border-collapse', WORD],
  ['color', COLOR],
  ['font-size', LETTER],
  ['font-style', WORD],
  ['font-weight', WORD],
  ['height', LENGTH],
  ['list-style-type', WORD],
  ['margin-left', LENGTH],
  ['padding-left', LENGTH],
  ['text-align', WORD],
  ['text-decoration', WORD],
  ['white-space', WORD],
  ['width', LENGTH],
]);

const LINK = ['http', 'https', 'mailto', 'tel'];
const LONGEST_LINK = 2000;
const PICTURE = /^(https?:|data:image\/)/i;

/** Of pictures and tables. Each table is a web view, and a phone has no memory for hundreds. */
const MAX_DRAWN = 30;
/** More than fit into the greatest height of a student's text. An element takes as long to draw as some 50 letters. */
const MAX_LETTERS = 100_000;
const ELEMENT_LETTERS = 50;

const textNodes = (text: string) => parseDocument(escapeHtml(text)).children;

function keepAttributes(element: Element) {
  const {name, attribs} = element;
  const style = readStyle(element);
  style.forEach((value, property) => {
    if (!PROPERTIES.get(property)?.test(value)) style.delete(property);
  });
  const address = completeAddress((attribs.href ?? attribs.src ?? '').trim()).replace(/^\/\//, 'https://');
  element.attribs = Object.fromEntries(
    Object.entries(attribs).filter(([attribute, value]) => ATTRIBUTES.get(attribute)?.test(value)),
  );
  if (name === 'img' && PICTURE.test(address)) element.attribs.src = address;
  if (name === 'a' && address.length <= LONGEST_LINK && LINK.includes(schemeOf(address) ?? ''))
    element.attribs.href = address;
  // The styles of a link could hide the address that `showAddress` adds.
  if (name !== 'a') writeStyle(element, style);
}

function renameElement(element: Element) {
  const {name, attribs} = element;
  if (name === 'math') element.children = textNodes(readMathML(element));
  if (name === 'iframe') Object.assign(element, {name: 'a', children: textNodes(attribs.src ?? '')});
  else if (!ELEMENT.test(name)) element.name = isBlock(name) ? 'div' : 'span';
}

/** Keeps of a student's text what the lists above name, and all its words. Classmates see it on their screens. */
export function keepAllowed(document: Document): void {
  let [letters, drawn] = [0, 0];
  let beginOfWord = '';
  const links = new Map<Element, string>();
  for (const node of DomUtils.filter(() => true, document.children)) {
    if ('data' in node && node.type === 'text') {
      node.data = node.data.slice(0, Math.max(MAX_LETTERS - letters, 0));
      letters += node.data.length;
      beginOfWord = (beginOfWord + node.data).slice(-300).split(/\s/).pop() ?? '';
    } else if (!('attribs' in node) || WITHOUT_TEXT.test(node.name) || letters >= MAX_LETTERS) {
      DomUtils.removeElement(node);
    } else {
      const element = node as Element;
      letters += ELEMENT_LETTERS;
      renameElement(element);
      if (/^(table|img)$/.test(element.name) && ++drawn > MAX_DRAWN) element.name = 'div';
      keepAttributes(element);
      if (element.attribs.href) links.set(element, beginOfWord);
      if (isBlock(element.name) || element.name === 'br') beginOfWord = '';
    }
  }
  links.forEach((before, link) => showAddress(link, before));
}
