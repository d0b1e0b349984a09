import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {DRAWN_BY_BROWSER} from './keepContent';
import {readStyle, type Style, writeStyle} from './style';

// Without its position an element would still be moved by the others.
const POSITION = /^(position|top|right|bottom|left|transform|min-width)$/;
const SIZE = /^((min-)?width|(min-|max-)?height|aspect-ratio|flex.*)$/;
const LIMIT = /^(min-.*|max-width)$/;
const NUMBER = /^(font|letter|line|border)/;
/** For these a phone takes only numbers: "auto", or a part of the text's size, would crash the app. */
const isNoNumber = (property: string, value: string) =>
  NUMBER.test(property) &&
  (/\bauto\b/i.test(value) || (property === 'letter-spacing' && value.includes('%')));

const DISTANCE = /^(margin|padding)/;
/** Distances up to this one are kept. */
const KEPT_DISTANCE = 80;
const LARGEST_DISTANCE = 120;
/** All lines are equally high: those of larger letters would lie over each other. */
export const LARGEST_LETTER = 28;

// Within `font` the renderer also takes sizes below zero, which draw lines over what stands above them, and "1e9px".
// It reads "500 px", "5e+2px" and "30ex", too.
const MEASURE = /([-+]?[\d.]+(?:e[-+]?\d+)?)\s*([a-z%]*)/gi;
const POINTS: Record<string, number> = {px: 1, pt: 4 / 3, pc: 16, in: 96, cm: 96 / 2.54, mm: 9.6 / 2.54};
/** In parts of the text's own size. */
const PER_LETTER: Record<string, number> = {em: 1, rem: 1, ex: 0.5, ch: 0.5, '%': 0.01};

/**
 * A quarter remains of what goes beyond: each level of an indented program must still stand further in than the last.
 */
function distanceOnPhone(points: number): number {
  const beyond = Math.max(points - KEPT_DISTANCE, 0);
  return Math.min(points - beyond + beyond / 4, LARGEST_DISTANCE);
}

const letterOnPhone = (points: number) => Math.min(points, LARGEST_LETTER);

/** The renderer takes a centimetre for six. */
function toPoints(property: string, value: string, fontSize: number): string {
  const isLetter = property.startsWith('font');
  const onPhone = isLetter ? letterOnPhone : DISTANCE.test(property) ? distanceOnPhone : Number;
  return value.replace(MEASURE, (measure, number: string, unit: string) => {
    if (unit === '%' && !isLetter) return measure;
    const points = Number(number) * (POINTS[unit.toLowerCase()] ?? PER_LETTER[unit] * fontSize);
    return points ? `${onPhone(Math.max(points, 0))}px` : measure;
  });
}

/** A coloured bar or square is nothing but its size. */
const isEmpty = ({children}: Element) =>
  children.every(child => !('children' in child) && !DomUtils.textContent(child).trim());

function removeFrom(element: Element, style: Style, fontSize: number) {
  const removed = element.name === 'img' ? LIMIT : isEmpty(element) ? POSITION : SIZE;
  style.forEach((value, property) => {
    // Such a padding stood for the height of an embedded page.
    const isRatio = property.startsWith('padding') && value.includes('%');
    if (isRatio || POSITION.test(property) || removed.test(property) || isNoNumber(property, value))
      style.delete(property);
    else style.set(property, toPoints(property, value, fontSize));
  });
  // A bar that is wider than the text would lie over what stands beside it.
  if (style.has('width') && element.name !== 'img') style.set('max-width', '100%');
  // The renderer keeps lines under this name alone.
  if (/^(pre|break)-/.test(style.get('white-space') ?? '')) style.set('white-space', 'pre');
}

/**
 * Pages are written for wide screens: a text with a size or position of its own would run off a phone's. Tables scroll
 * by themselves, and pictures are fitted, which limits of their own would undo.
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
