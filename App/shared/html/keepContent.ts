import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {isDrawn} from './elementModels';
import {parentsOf} from './parentsOf';

export const WITHOUT_TEXT = /^(script|style|template|title|datalist|xml)$/;
// A browser shows these elements closed, which would hide their content.
const CLOSED = /^(details|dialog|select)$/;
const BLOCK = /^(center|form|fieldset|legend|summary|optgroup|option|caption)$/;
/** Except `math`, which the typesetter for formulas draws. */
export const DRAWN_BY_BROWSER = /^(table|svg|math|video|audio)$/;

export const RAISED = /^su[bp]$/;
/** Half a line on a small phone. */
const MAX_RAISED_LETTERS = 30;
/** On Android the line doesn't grow with a `sup` or `sub`, which would cover the text above or below. */
const isRaisedTooFar = (element: Element) =>
  RAISED.test(element.name) &&
  (parentsOf(element).filter(({name}) => RAISED.test(name)).length > 1 ||
    DomUtils.textContent(element).trim().length > MAX_RAISED_LETTERS ||
    DomUtils.existsOne(({name}) => /^(br|img)$/.test(name), [element]));

/** The renderer would drop elements that it doesn't know, together with their content. */
export function keepContent(document: Document, isPage = false): void {
  const drawnByBrowser = new Set<unknown>(isPage ? [document] : []);
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    const isDrawnByBrowser = drawnByBrowser.has(element.parent);
    // `xml` contains the settings of a word processor, which a browser would show as text.
    if (element.name === 'xml' || (!isDrawnByBrowser && WITHOUT_TEXT.test(element.name))) {
      DomUtils.removeElement(element);
    } else if (CLOSED.test(element.name)) {
      element.name = 'div';
    } else if (!isDrawnByBrowser && (!isDrawn(element.name) || isRaisedTooFar(element))) {
      element.name = BLOCK.test(element.name) ? 'div' : 'span';
    }
    // Without `controls` a sound would be invisible, and a video couldn't be started.
    if (/^(video|audio)$/.test(element.name)) element.attribs.controls = '';
    if (isDrawnByBrowser || DRAWN_BY_BROWSER.test(element.name)) drawnByBrowser.add(element);
  }
}
