/*
 * Gathers every run of inline nodes that holds a formula into one `span`, with a label for screen
 * readers and lines high enough for its drawings. `lineOf` finds the run from a formula outwards,
 * and `spokenText` writes it out with the formulas in their place. The document is changed where
 * it stands. The `mathjax` elements need their `line` attribute by then: without it the height
 * would become `NaNpx`.
 */
import type {Document, Element} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {isBlock} from './elementModels';
import {changeStyle} from './style';

type Node = Element['children'][number];

const isInline = (node: Node) => !DomUtils.existsOne(({name}) => isBlock(name), [node]);

/** The renderer draws neighbouring inline nodes as one text. */
function lineOf(formula: Element): Node[] {
  let node: Node = formula;
  // From a formula in `<p>a <b>x</b></p>` this climbs to `<b>` and stops, as `<p>` is a block.
  while (node.parent && 'attribs' in node.parent && isInline(node.parent)) node = node.parent;
  const line: Node[] = [node];
  for (let before = node.prev; before && isInline(before); before = before.prev) line.unshift(before);
  for (let after = node.next; after && isInline(after); after = after.next) line.push(after);
  return line;
}

function spokenText(node: Node): string {
  if (!('attribs' in node)) return DomUtils.textContent(node);
  const {name, attribs, children} = node;
  const text = attribs.tex ?? children.map(spokenText).join('');
  return name === 'br' ? ' ' : name === 'sup' ? `^${text}` : text;
}

/** Without the label, a screen reader would read a text first and all its formulas afterwards. */
export function labelTexts(document: Document, lineHeight: number): void {
  const labelled = new Set<Element>();
  for (const formula of DomUtils.getElementsByTagName('mathjax', document)) {
    // An earlier formula of the same line has already wrapped this one; going on would nest a
    // second `span`.
    if (labelled.has(formula)) continue;
    const line = lineOf(formula);
    const [text] = parseDocument('<span></span>').children as Element[];
    // The `span` takes its place before the nodes move into it, for `line[0]` marks where the line
    // begins.
    DomUtils.prepend(line[0], text);
    for (const node of line) DomUtils.appendChild(text, node);
    text.attribs['aria-label'] = spokenText(text).replace(/\s+/g, ' ').trim();
    const formulas = DomUtils.getElementsByTagName('mathjax', text);
    for (const spoken of formulas) labelled.add(spoken);
    const heights = formulas.map(({attribs}) => Number(attribs.line));
    changeStyle(text, 'line-height', `${Math.max(lineHeight, ...heights)}px`);
  }
}
