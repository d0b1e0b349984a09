/*
 * Rewrites lists so that each holds only items with consecutive numbers and one marker style. For
 * each list, wrappers around items are dissolved, stray content moves into the item before it, and
 * the items are then split among as many lists as they need. The last step treats every child as
 * an item, so it relies on the first two.
 */
import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {DRAWN_BY_BROWSER} from './keepContent';
import {parentsOf} from './parentsOf';
import {changeStyle, readStyle} from './style';
import {unwrap} from './unwrap';

type Child = Element['children'][number];

const LIST = /^[ou]l$/;
/**
 * Without anchors, it also finds the type within a shorthand such as "square inside".
 */
const TYPE = /none|disc|circle|square|decimal|(lower|upper)-(roman|alpha|latin|greek)/i;
const TYPES: Record<string, string> = {
  1: 'decimal',
  I: 'upper-roman',
  i: 'lower-roman',
  A: 'upper-alpha',
  a: 'lower-alpha',
};
const MARKERS = ['disc', 'circle', 'square'];

const isItem = (child: object) => 'name' in child && child.name === 'li';

/** List items may stand in a `font` or `div`. */
function unwrapped(child: Child): Child[] {
  if (!('attribs' in child) || isItem(child) || LIST.test(child.name) || DRAWN_BY_BROWSER.test(child.name))
    return [child];
  const content = child.children.flatMap(unwrapped);
  // A wrapper dissolves only if it holds an item at some depth; otherwise it stays whole.
  return content.some(isItem) ? content : [child];
}

function unwrapItems(list: Element) {
  for (const child of [...list.children]) {
    const content = unwrapped(child);
    if (!content.includes(child)) unwrap(child as Element, content);
  }
}

/** The renderer would give anything between two items a number of its own. */
function moveIntoItems(list: Element) {
  let item: Element | undefined;
  for (const child of [...list.children]) {
    if (isItem(child)) item = child as Element;
    else if (item) DomUtils.appendChild(item, child);
    else DomUtils.prepend(list, child);
  }
  // Without an item, everything has moved in front of the list, which is now empty.
  if (!item) DomUtils.removeElement(list);
}

/** Leaves no margin between the two lists, so that they look like one. */
function continueList(list: Element): Element {
  // Cloned before the margins change, so the last part keeps the list's own bottom margin.
  const next = list.cloneNode();
  changeStyle(list, 'margin-bottom', '0');
  changeStyle(next, 'margin-top', '0');
  DomUtils.append(list, next);
  return next;
}

function typeOf(element: Element): string | undefined {
  const style = readStyle(element);
  const declared = style.get('list-style-type') ?? style.get('list-style') ?? '';
  const {type = ''} = element.attribs;
  return TYPE.exec(declared)?.[0] ?? TYPES[type] ?? TYPE.exec(type)?.[0];
}

function defaultType(list: Element): string {
  const level = parentsOf(list).filter(({name}) => LIST.test(name)).length;
  return list.name === 'ol' ? 'decimal' : MARKERS[Math.min(level, 2)];
}

/**
 * Seven or more digits give the fallback, as does a text that doesn't begin with a number.
 */
const integer = (text = '', fallback: number) => Number(/^\s*(-?\d{1,6})(?!\d)/.exec(text)?.[1] ?? fallback);

/** The renderer numbers each list without gaps and in one style, so any other item begins a new list. */
function numberItems(list: Element) {
  const listType = typeOf(list) ?? defaultType(list);
  let part = list;
  // The empty type makes the first item set the start and style of the list itself. If the third
  // of four items has the value 5, this list keeps 1 and 2, and a new one holds 5 and 6.
  let [number, type] = [integer(list.attribs.start, 1), ''];
  for (const item of [...list.children] as Element[]) {
    const ownNumber = integer(item.attribs.value, number);
    const itemType = typeOf(item) ?? listType;
    if (ownNumber !== number || itemType !== type) {
      if (type) part = continueList(part);
      part.attribs.start = String(ownNumber);
      changeStyle(part, 'list-style-type', itemType);
    }
    if (part !== list) DomUtils.appendChild(part, item);
    [number, type] = [ownNumber + 1, itemType];
  }
}

export function tidyLists(document: Document): void {
  // Collected before the loop, so the lists that numberItems adds aren't handled again.
  for (const list of DomUtils.getElementsByTagName(name => LIST.test(name), document)) {
    unwrapItems(list);
    moveIntoItems(list);
    numberItems(list);
  }
}
