import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {isDrawn} from './elementModels';
import {parentsOf} from './parentsOf';

const WITHOUT_TEXT = /^(style|template|title|datalist)$/;
// A browser shows them closed.
const CLOSED = /^(details|dialog|select)$/;
const BLOCK = /^(center|form|fieldset|legend|summary|optgroup|option|caption)$/;
/** What a browser draws within a text. */
export const DRAWN_BY_BROWSER = /^(table|svg|math|video|audio)$/;

const RAISED = /^su[bp]$/;
/**
 * "2" to the power of "x²" needs two of them. Each moves its text by a line: a hundred would lay it over other texts.
 */
const isRaisedTooFar = (element: Element) =>
  RAISED.test(element.name) && parentsOf(element).filter(({name}) => RAISED.test(name)).length > 1;

/**
 * The renderer would drop each element that it doesn't know, with all that it holds. A browser draws tables, drawings
 * and printed pages, and knows them all.
 */
export function keepContent(document: Document, isPage = false): void {
  const drawnByBrowser = new Set<unknown>(isPage ? [document] : []);
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const isDrawnByBrowser = drawnByBrowser.has(element.parent);
    // The settings of a word processor, which a browser would show as text.
    if (element.name === 'xml' || (!isDrawnByBrowser && WITHOUT_TEXT.test(element.name))) {
      DomUtils.removeElement(element);
    } else if (CLOSED.test(element.name)) {
      element.name = 'div';
    } else if (!isDrawnByBrowser && (!isDrawn(element.name) || isRaisedTooFar(element))) {
      element.name = BLOCK.test(element.name) ? 'div' : 'span';
    }
    // Without them a sound shows nothing, and a video can't be started.
    if (/^(video|audio)$/.test(element.name)) element.attribs.controls = '';
    if (isDrawnByBrowser || DRAWN_BY_BROWSER.test(element.name)) drawnByBrowser.add(element);
  }
}
