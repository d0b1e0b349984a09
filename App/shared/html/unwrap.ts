/*
 * Puts the content in its element's place, in order, and removes the element.
 */
import type {Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

export function unwrap(element: Element, content = element.children): void {
  for (const child of [...content]) DomUtils.prepend(element, child);
  DomUtils.removeElement(element);
}
