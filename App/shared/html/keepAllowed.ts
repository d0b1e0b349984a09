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

// No address, no code, nothing that moves a text to the left, and no number that takes long to read or to draw.
const VALUE = String.raw`(?!-|\d{5}|[\d.]*e\d|.*\d{9}|.*(?<!(?:rgb|hsl)a?)\()[\w#%(),. -]{0,60}`;
const ATTRIBUTE = new RegExp(
  `^(alt:[^]{0,500}|(border|colspan|rowspan):\\d\\d?|(align|bgcolor|color|displayed|height|start|type|value|width):${VALUE})$`,
);
const PROPERTY = new RegExp(
  '^(background(-color)?|border-collapse|color|font-(size|style|weight)|height|list-style-type|(margin|padding)-left|' +
    `text-(align|decoration(-line)?|indent)|white-space|width):${VALUE}$`,
);

const LINK = ['http', 'https', 'mailto', 'tel'];
const LONGEST_LINK = 2000;
const PICTURE = /^(https?:|data:image\/)/i;

/** Of pictures and tables. Each table is a web view, and a phone has no memory for hundreds. */
const MAX_DRAWN = 30;
/** Of paragraphs and list items, which take longest to draw. All further words stand in one paragraph. */
const MAX_BLOCKS = 1000;
/** More than fit into the greatest height of a student's text on a phone. */
const MAX_LETTERS = 100_000;
/** An element takes as long to draw as so many letters. */
const ELEMENT_LETTERS = 50;

function setContent(element: Element, html: string) {
  element.children = [];
  for (const child of [...parseDocument(html).children]) DomUtils.appendChild(element, child);
}

function keepAttributes(element: Element, isInLink: boolean) {
  const {name, attribs} = element;
  const style = readStyle(element);
  style.forEach((value, property) => {
    if (!PROPERTY.test(`${property}:${value}`)) style.delete(property);
  });
  const address = completeAddress((attribs.href ?? attribs.src ?? '').trim()).replace(/^\/\//, 'https://');
  element.attribs = Object.fromEntries(
    Object.entries(attribs).filter(([attribute, value]) => ATTRIBUTE.test(`${attribute}:${value}`)),
  );
  if (name === 'img' && PICTURE.test(address)) element.attribs.src = address;
  if (name === 'a' && address.length <= LONGEST_LINK && LINK.includes(schemeOf(address) ?? ''))
    element.attribs.href = address;
  // Styles and colours in a link could hide the "outro-" of "outro-norvel.example", and so could ten times `small`.
  if (isInLink) ['color', 'bgcolor'].forEach(attribute => delete element.attribs[attribute]);
  else if (name !== 'a') writeStyle(element, style);
  if (name === 'img' && !element.attribs.src) {
    Object.assign(element, {name: 'span', attribs: {}});
    setContent(element, escapeHtml(attribs.alt ?? ''));
  }
}

/** A classmate's page, video or recording opens outside the app, and only if it is pressed. */
const OPENS_OUTSIDE = /^(iframe|video|audio)$/;

function renameElement(element: Element) {
  const {name} = element;
  if (name === 'math') setContent(element, escapeHtml(readMathML(element)));
  if (OPENS_OUTSIDE.test(name)) {
    const media = DomUtils.findOne(({attribs}) => Boolean(attribs.src), [element]);
    const address = escapeHtml(media?.attribs.src ?? '');
    Object.assign(element, {name: 'div', attribs: {}});
    setContent(element, `<a href="${address}">${address}</a>`);
  } else if (!ELEMENT.test(name)) element.name = isBlock(name) ? 'div' : 'span';
}

const endsWord = (name: string) => isBlock(name) || /^(br|t[dh])$/.test(name);

/** Classmates see a student's text, so of its markup only what the lists above name remains. */
export function keepAllowed(document: Document): void {
  let [text, used, drawn, blocks] = ['', 0, 0, 0];
  const links: {link: Element; start: number; end: number}[] = [];
  const room = () => Math.max(MAX_LETTERS - used, 0);

  function limitedName(name: string, isInLink: boolean) {
    if (isInLink && /^(a|small)$/.test(name)) return 'span';
    if (/^(table|img)$/.test(name) && ++drawn > MAX_DRAWN) return 'div';
    return isBlock(name) && ++blocks > MAX_BLOCKS ? 'span' : name;
  }

  function keepElement(element: Element, isInLink: boolean) {
    renameElement(element);
    element.name = limitedName(element.name, isInLink);
    keepAttributes(element, isInLink);
    const {attribs, name, children} = element;
    const {href = ''} = attribs;
    if (href.length > room()) delete attribs.href;
    // It would look like a link.
    if (name === 'a' && !attribs.href) element.name = 'span';
    used += ELEMENT_LETTERS + href.length;
    if (endsWord(name)) text += '\n';
    const start = text.length;
    for (const child of [...children]) keep(child, isInLink || Boolean(href));
    if (attribs.href) links.push({link: element, start, end: text.length});
    if (endsWord(name)) text += '\n';
  }

  function keep(node: Element['children'][number], isInLink = false) {
    if ('data' in node && node.type === 'text') {
      node.data = node.data.slice(0, room());
      text += node.data;
      used += node.data.length;
    } else if ('attribs' in node && !WITHOUT_TEXT.test(node.name) && room()) keepElement(node, isInLink);
    else DomUtils.removeElement(node);
  }

  for (const child of [...document.children]) keep(child);
  for (const {link, start, end} of links) {
    const [before, after] = [text.slice(Math.max(start - 300, 0), start), text.slice(end, end + 300)];
    showAddress(link, before.split(/\s/).pop() ?? '', after.split(/\s/)[0]);
  }
}
