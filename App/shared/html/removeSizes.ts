import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {isBlock} from './elementModels';
import {DRAWN_BY_BROWSER, RAISED} from './keepContent';
import {readStyle, type Style, writeStyle} from './style';

// Without `position`, properties such as `top` and `left` would still move the element. In low lines, powers would lie
// on other words.
const POSITION = /^(position|top|right|bottom|left|transform|min-width|line-height)$/;
const SIZE = /^((min-)?width|(min-|max-)?height|aspect-ratio|flex.*)$/;
// With these a picture could be wider than the screen or lose its edges.
const LIMIT = /^(min-.*|max-width|object-fit|(margin|padding).*)$/;
const NUMBER = /^(font|letter|border)/;
/** Where a phone expects a number, "auto" or a `letter-spacing` in percent would crash the app. */
const isNoNumber = (property: string, value: string) =>
  NUMBER.test(property) &&
  (/\bauto\b/i.test(value) || (property === 'letter-spacing' && value.includes('%')));

const LETTER_SIZE = /^(font(-size)?|line-height)$/;
/** A table's frame is as high as the table, so the two would make each other grow. */
const FRAME_HEIGHT = /\d[dsl]?v(h|b|min|max)/i;

const DISTANCE = /^(margin|padding|text-indent)/;
const KEPT_DISTANCE = 80;
const LARGEST_DISTANCE = 120;
/** All lines have the same height, so larger letters of neighbouring lines would overlap. */
export const LARGEST_LETTER = 28;

// The renderer also accepts "500 px" and "5e+2px".
const MEASURE = /([-+]?[\d.]+(?:e[-+]?\d+)?)\s*([a-z%]*)/gi;
const POINTS: Record<string, number> = {px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54};
const PER_LETTER: Record<string, number> = {em: 1, rem: 1, ex: 0.5, ch: 0.5, '%': 0.01};

/** Up to 240 points a larger distance stays larger, so that indented program code keeps its levels. */
function distanceOnPhone(points: number): number {
  const beyond = Math.max(points - KEPT_DISTANCE, 0);
  return Math.min(points - beyond + beyond / 4, LARGEST_DISTANCE);
}

const letterOnPhone = (points: number) => Math.min(points, LARGEST_LETTER);

/** As in `font: 12px/1.5 Arial`. */
const LINE_HEIGHT = /\/\s*\S+/;

/** The renderer itself would make a centimetre six times as long. */
function toPoints(property: string, value: string, fontSize: number): string {
  const isLetter = property.startsWith('font');
  const onPhone = isLetter ? letterOnPhone : DISTANCE.test(property) ? distanceOnPhone : Number;
  const known = isLetter ? value.replace(LINE_HEIGHT, '').replace(/\bbold(er)?\b/i, 'bold') : value;
  return known.replace(MEASURE, (measure, number: string, unit: string) => {
    if (unit === '%' && !isLetter) return measure;
    const points = Number(number) * (POINTS[unit.toLowerCase()] ?? PER_LETTER[unit] * fontSize);
    return points ? `${onPhone(Math.max(points, 0))}px` : measure;
  });
}

/** An empty element can be a coloured bar or square, which needs its size to be visible. */
const isEmpty = ({children}: Element) =>
  children.every(child => !('children' in child) && !DomUtils.textContent(child).trim());

/** If a picture was made smaller, its attributes still have the old size, so only their proportions count. */
function completeSize({attribs}: Element, style: Style) {
  const isOpen = (side: string) => !/\d/.test(style.get(side) ?? '');
  const [stated, open] = isOpen('height') ? ['width', 'height'] : ['height', 'width'];
  const [, points] = /^([\d.]+)px$/.exec(style.get(stated) ?? '') ?? [];
  const size = (Number(points) * Number(attribs[open])) / Number(attribs[stated]);
  if (isOpen(open) && size > 0 && size < Infinity) style.set(open, `${size}px`);
}

/** The first line of a program may stand further in than the others. */
function indent(element: Element, blanks: number) {
  if (!(blanks > 0) || !isBlock(element.name) || isEmpty(element)) return;
  if (!DomUtils.existsOne(({name}) => isBlock(name), element.children))
    DomUtils.prependChild(element, parseDocument('\u00a0'.repeat(blanks)).children[0]);
}

function removeFrom(element: Element, style: Style, fontSize: number) {
  const removed = element.name === 'img' ? LIMIT : isEmpty(element) ? POSITION : SIZE;
  style.forEach((value, property) => {
    // Websites give embedded pages their height by a padding in percent, but the app sets that height itself.
    const isRatio = property.startsWith('padding') && value.includes('%');
    if (isRatio || POSITION.test(property) || removed.test(property) || isNoNumber(property, value))
      style.delete(property);
    else style.set(property, toPoints(property, value, fontSize));
  });
  if (element.name === 'img') completeSize(element, style);
  const [, points] = /^([\d.]+)px/.exec(style.get('text-indent') ?? '') ?? [];
  indent(element, Math.floor((4 * Number(points ?? 0)) / fontSize));
  // A wider coloured bar would cover what stands beside it.
  if (style.has('width') && element.name !== 'img') style.set('max-width', '100%');
  // `pre` is the only value for which the renderer keeps line breaks.
  if (/^(pre|break)-/.test(style.get('white-space') ?? '')) style.set('white-space', 'pre');
}

/** Sizes meant for wide screens would push the text off a phone. Tables keep theirs: they scroll sideways. */
export function removeSizes(document: Document, fontSize: number): void {
  const drawnByBrowser = new Set<unknown>();
  const raised = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (DRAWN_BY_BROWSER.test(element.name) || drawnByBrowser.has(element.parent))
      drawnByBrowser.add(element);
    if (RAISED.test(element.name) || raised.has(element.parent)) raised.add(element);
    const style = readStyle(element);
    const isInBrowser = drawnByBrowser.has(element);
    style.forEach((value, property) => {
      const isOfFrame = property === 'position' || FRAME_HEIGHT.test(value);
      if ((isInBrowser && isOfFrame) || (raised.has(element) && LETTER_SIZE.test(property)))
        style.delete(property);
    });
    if (!isInBrowser) removeFrom(element, style, fontSize);
    writeStyle(element, style);
  }
}
