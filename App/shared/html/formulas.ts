import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';
import {readMathML} from './mathml';
import {parentsOf} from './parentsOf';

/** Sizes are in parts of the font's size; the depth is what hangs below the line. */
interface Formula {
  svg: string;
  width: number;
  height: number;
  depth: number;
}

/** Of TeX, or of a `math` element. Nothing for what is neither. */
export type Typeset = (source: string, displayed: boolean) => Formula | null;

/** Between formulas that stand below each other, in points. */
const GAP = 4;

/** The element of a formula that stands on its own line. */
export const DISPLAYED = 'mathjax-displayed';

const isFormula = (name: string) => ['mathjax', DISPLAYED, 'math'].includes(name);

/** What a formula says in one line, and what is typeset. */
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
 * In points, as attributes. A phone reserves the room for a drawing only above a line's foot. So a formula gets the
 * room of a letter, and rises above it and hangs below it; `line` is the height of a line that holds all three, with
 * its letters in the middle.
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
  /** The phone scales texts and their line heights by itself, but no drawing. */
  fontScale?: number;
  /** A browser draws the whole document. */
  isPage?: boolean;
}

/**
 * Typesets the formulas of a document; one with a mistake shows its source. In a page, and in a table, which a web view
 * draws, the drawing itself takes their place; elsewhere it goes into the attributes of their elements.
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
    // Not drawn: the renderer names a heading by the text of all that it holds.
    element.children = parseDocument(escapeHtml(tex)).children;
  }
}
