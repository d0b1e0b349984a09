import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '@/core/texts/escapeHtml';
import {readMathML} from './mathml';
import {parentsOf} from './parentsOf';

/**
 * A typeset formula. The sizes are relative to the font size: 1 is as high as the font. `depth` is how far the
 * formula reaches below the baseline, on which the letters stand.
 */
export interface Formula {
  svg: string;
  width: number;
  height: number;
  depth: number;
}

/** Typesets a formula, which is TeX or a `math` element. Returns null if the source has a mistake. */
export type Typeset = (source: string, displayed: boolean) => Formula | null;

/** The space between formulas in neighbouring lines, in points. */
const GAP = 4;

/** The name of the element for a formula that stands on a line of its own. */
export const DISPLAYED = 'mathjax-displayed';

const isFormula = (name: string) => ['mathjax', DISPLAYED, 'math'].includes(name);

/**
 * Reads the element of a formula. `source` is what will be typeset, and `tex` the formula as one line of text, for
 * screen readers.
 */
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
 * Returns the sizes of a formula in points, as attributes for its element.
 *
 * On a phone, a drawing within a text always stands on the baseline, so a formula with a part below it, such as a
 * fraction, would be drawn too high. The text therefore reserves only a low space on the baseline, and the formula is
 * drawn over the edges of this space:
 *
 * - `room` is the height of the space, at most that of a letter.
 * - `rise` is how far the formula reaches above the space.
 * - `line` is the line height at which the formulas of neighbouring lines don't overlap.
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
  /**
   * The text size that the student has set on the phone. The phone applies it to texts and line heights by itself,
   * but not to drawings.
   */
  fontScale?: number;
  /** Whether a browser draws the whole document, for instance to print it. */
  isPage?: boolean;
}

/**
 * Typesets all formulas of a document. If a formula has a mistake, its source is shown.
 *
 * 1. In a page or a table, which a browser draws, the SVG replaces the formula's element.
 * 2. Elsewhere the SVG and its sizes become attributes of the element, from which `FormulaHtml` draws the formula.
 */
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
    // This text isn't drawn. The renderer needs it for the label of a heading, which consists of all texts in the
    // heading.
    element.children = parseDocument(escapeHtml(tex)).children;
  }
}
