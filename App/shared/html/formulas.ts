import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';
import {lerEstilo, mudarEstilo} from './estilo';
import {lerMathML} from './mathml';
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

/** The element of a formula that stands on its own line. */
export const DISPLAYED = 'mathjax-displayed';

const BLOCKS = ['p', 'div', 'li', 'td', 'th', 'blockquote', 'section', 'article'];

/** The lines of a text have one height: it must hold the tallest formula in them. */
function growLines(parents: Element[], points: number) {
  const block = parents.find(({name}) => BLOCKS.includes(name));
  if (!block) return;
  const before = parseFloat(lerEstilo(block).get('line-height') ?? '0');
  if (points > before) mudarEstilo(block, 'line-height', `${points}px`);
}

const isFormula = (name: string) => ['mathjax', DISPLAYED, 'math'].includes(name);

/** What a formula says in one line, and what is typeset. */
function ler(element: Element) {
  const {name, attribs} = element;
  if (name === 'math')
    return {
      tex: lerMathML(element),
      source: DomUtils.getOuterHTML(element),
      displayed: attribs.display === 'block',
    };
  const tex = DomUtils.textContent(element)
    .replace(/^\s*!|!\s*$/g, '')
    .trim();
  return {tex, source: tex, displayed: 'displayed' in attribs || name === DISPLAYED};
}

interface Options {
  fontSize: number;
  lineHeight: number;
  /** The phone scales texts and their line heights by itself, but no drawing. */
  fontScale?: number;
  /** A browser draws the whole document. */
  flPagina?: boolean;
}

/**
 * Typesets the formulas of a document; one with a mistake shows its source. In a page, and in a table, which a web view
 * draws, the drawing itself takes their place; elsewhere it goes into the attributes of their elements.
 */
export function desenharFormulas(
  document: Document,
  typeset: Typeset,
  {fontSize, lineHeight, fontScale = 1, flPagina = false}: Options,
): void {
  for (const element of DomUtils.getElementsByTagName(isFormula, document)) {
    const {tex, source, displayed} = ler(element);
    const formula = typeset(source, displayed);
    const parents = parentsOf(element);
    if (!formula || flPagina || parents.some(({name}) => name === 'table')) {
      element.name = displayed ? 'div' : 'span';
      element.attribs = {};
      element.children = formula
        ? parseDocument(formula.svg, {xmlMode: true}).children
        : parseDocument(escapeHtml(tex)).children;
      continue;
    }
    const linha = Math.ceil(formula.height * fontSize);
    const [width, height, depth] = [formula.width, formula.height, formula.depth].map(
      part => part * fontSize * fontScale,
    );
    element.attribs = {tex, svg: formula.svg, width: `${width}`, height: `${height}`, depth: `${depth}`};
    element.children = [];
    element.name = displayed ? DISPLAYED : 'mathjax';
    if (!displayed && linha > lineHeight) growLines(parents, linha + 6);
  }
}
