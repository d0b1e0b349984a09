import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {DRAWN_BY_BROWSER} from './keepContent';
import {readStyle, type Style, writeStyle} from './style';

// The properties that move an element or keep it too wide. They are removed together: if only `position` were
// removed, the others would still move the element.
const POSITION = /^(position|top|right|bottom|left|transform|min-width)$/;
const SIZE = /^((min-)?width|(min-|max-)?height|aspect-ratio|flex.*)$/;
const LIMIT = /^(min-.*|max-width|object-fit|(margin|padding).*)$/;
const NUMBER = /^(font|letter|line|border)/;
/**
 * Tells whether a value would crash the app. For the sizes of letters, lines and borders a phone accepts only
 * numbers. It crashes at "auto", and at a `letter-spacing` in percent.
 */
const isNoNumber = (property: string, value: string) =>
  NUMBER.test(property) &&
  (/\bauto\b/i.test(value) || (property === 'letter-spacing' && value.includes('%')));

const DISTANCE = /^(margin|padding)/;
/** Margins and paddings up to this size are kept, in points. Larger ones are reduced. */
const KEPT_DISTANCE = 80;
const LARGEST_DISTANCE = 120;
/**
 * The largest font size, in points. Larger letters are reduced to this size, because all lines have the same height
 * and the letters of neighbouring lines would overlap.
 */
export const LARGEST_LETTER = 28;

// A number with its unit, in all forms that the renderer accepts, such as "500 px", "5e+2px" and "1e9px". Negative
// numbers are found as well, because a negative size in `font` would draw lines over the text above them.
const MEASURE = /([-+]?[\d.]+(?:e[-+]?\d+)?)\s*([a-z%]*)/gi;
const POINTS: Record<string, number> = {px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54};
/** The units that are relative to the text's font size. */
const PER_LETTER: Record<string, number> = {em: 1, rem: 1, ex: 0.5, ch: 0.5, '%': 0.01};

/**
 * Reduces a large margin or padding: only a quarter remains of what exceeds `KEPT_DISTANCE`. So in indented program
 * code each level still stands further in than the one before.
 */
function distanceOnPhone(points: number): number {
  const beyond = Math.max(points - KEPT_DISTANCE, 0);
  return Math.min(points - beyond + beyond / 4, LARGEST_DISTANCE);
}

const letterOnPhone = (points: number) => Math.min(points, LARGEST_LETTER);

/** Converts all sizes in a value to points. The renderer itself would make a centimetre six times as long. */
function toPoints(property: string, value: string, fontSize: number): string {
  const isLetter = property.startsWith('font');
  const onPhone = isLetter ? letterOnPhone : DISTANCE.test(property) ? distanceOnPhone : Number;
  return value.replace(MEASURE, (measure, number: string, unit: string) => {
    if (unit === '%' && !isLetter) return measure;
    const points = Number(number) * (POINTS[unit.toLowerCase()] ?? PER_LETTER[unit] * fontSize);
    return points ? `${onPhone(Math.max(points, 0))}px` : measure;
  });
}

/**
 * Tells whether an element has no content. Such an element can be a coloured bar or square, which needs its size to
 * be visible.
 */
const isEmpty = ({children}: Element) =>
  children.every(child => !('children' in child) && !DomUtils.textContent(child).trim());

/**
 * If a picture's style states only one side, as after it was made smaller, the other side follows from the proportions
 * of its attributes. The attribute itself belongs to the size before.
 */
function completeSize({attribs}: Element, style: Style) {
  const isOpen = (side: string) => !/\d/.test(style.get(side) ?? '');
  const [stated, open] = isOpen('height') ? ['width', 'height'] : ['height', 'width'];
  const [, points] = /^([\d.]+)px$/.exec(style.get(stated) ?? '') ?? [];
  const size = (Number(points) * Number(attribs[open])) / Number(attribs[stated]);
  if (isOpen(open) && size > 0 && size < Infinity) style.set(open, `${size}px`);
}

function removeFrom(element: Element, style: Style, fontSize: number) {
  const removed = element.name === 'img' ? LIMIT : isEmpty(element) ? POSITION : SIZE;
  style.forEach((value, property) => {
    // Removes a padding in percent. Websites use it to give an embedded page its height, but the app sets that height
    // itself.
    const isRatio = property.startsWith('padding') && value.includes('%');
    if (isRatio || POSITION.test(property) || removed.test(property) || isNoNumber(property, value))
      style.delete(property);
    else style.set(property, toPoints(property, value, fontSize));
  });
  if (element.name === 'img') completeSize(element, style);
  // Limits the width to that of the text. A wider coloured bar would cover what stands beside it.
  if (style.has('width') && element.name !== 'img') style.set('max-width', '100%');
  // Replaces values such as `pre-wrap` with `pre`, the only value for which the renderer keeps line breaks.
  if (/^(pre|break)-/.test(style.get('white-space') ?? '')) style.set('white-space', 'pre');
}

/**
 * Removes sizes and positions from the styles of a document. They were meant for wide screens, and on a phone the
 * text would run off the screen. There are two exceptions:
 *
 * 1. Elements within a table keep their sizes, because tables scroll sideways.
 * 2. Pictures keep their width and height, because the app fits pictures to the screen. They lose `max-width`, their
 *    smallest sizes (`min-width`, `min-height`), their margins, with which they would be wider than the screen, and
 *    `object-fit`, which could cut off their edges.
 */
export function removeSizes(document: Document, fontSize: number): void {
  const drawnByBrowser = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    if (DRAWN_BY_BROWSER.test(element.name) || drawnByBrowser.has(element.parent))
      drawnByBrowser.add(element);
    const style = readStyle(element);
    if (drawnByBrowser.has(element)) style.delete('position');
    else removeFrom(element, style, fontSize);
    writeStyle(element, style);
  }
}
