import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {readMathML} from './mathml';
import {parentsOf} from './parentsOf';

/** The sizes are relative to the font size. `depth` is how far the formula reaches below the baseline. */
export interface Formula {
  svg: string;
  width: number;
  height: number;
  depth: number;
}

/** The source is TeX or a `math` element. Returns null if the formula can't be drawn. */
export type Typeset = (source: string, displayed: boolean) => Formula | null;

/** Between formulas in neighbouring lines, in points. */
const GAP = 4;

/** Stands on a line of its own, unlike `mathjax`. */
export const DISPLAYED = 'mathjax-displayed';

const isFormula = (name: string) => ['mathjax', DISPLAYED, 'math'].includes(name);

/** `tex` is what screen readers say, and what is shown if the formula can't be drawn. */
function readFormula(element: Element) {
  const {name, attribs} = element;
  if (name === 'math')
    return {
      tex: readMathML(element),
      source: DomUtils.getOuterHTML(element),
      displayed: attribs.display === 'block',
    };
  const tex = DomUtils.textContent(element)
    .replace(/^\s*!|!\s*$/g, '')
    .trim();
  return {tex, source: tex, displayed: 'displayed' in attribs || name === DISPLAYED};
}

/**
 * A phone puts a drawing within a text onto the baseline, so a fraction would be too high. The text therefore
 * reserves only `room`, at most a letter's height, and the formula reaches above it by `rise`, and below it.
 */
function sizesOf({width, height, depth}: Formula, fontSize: number, fontScale: number) {
  const ascent = height - depth;
  const room = Math.min(ascent, 1);
  const points = (part: number) => String(part * fontSize * fontScale);
  return {
    width: points(width),
    height: points(height),
    room: points(room),
    rise: points(ascent - room),
    line: String(Math.max(2 * ascent - room, 2 * depth + room) * fontSize + GAP),
  };
}

interface Options {
  fontSize: number;
  /** The phone applies the student's text size to texts and line heights by itself, but not to drawings. */
  fontScale?: number;
  /** Whether a browser draws the whole document. */
  isPage?: boolean;
}

export function drawFormulas(
  document: Document,
  typeset: Typeset,
  {fontSize, fontScale = 1, isPage = false}: Options,
): void {
  for (const element of DomUtils.getElementsByTagName(isFormula, document)) {
    const {tex, source, displayed} = readFormula(element);
    const formula = typeset(source, displayed);
    const parents = parentsOf(element);
    if (!formula || isPage || parents.some(({name}) => name === 'table')) {
      element.name = displayed ? 'div' : 'span';
      element.attribs = {};
      element.children = formula
        ? parseDocument(formula.svg, {xmlMode: true}).children
        : parseDocument(escapeHtml(tex)).children;
      continue;
    }
    element.name = displayed ? DISPLAYED : 'mathjax';
    element.attribs = {tex, svg: formula.svg, ...sizesOf(formula, fontSize, fontScale)};
    // This text isn't drawn, but a screen reader reads a heading's label, which the renderer makes of all texts in it.
    element.children = parseDocument(escapeHtml(tex)).children;
  }
}
