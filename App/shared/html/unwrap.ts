import type {Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

/** Takes an element away and leaves what it holds. */
export function unwrap(element: Element, content = element.children): void {
  for (const child of [...content]) DomUtils.prepend(element, child);
  DomUtils.removeElement(element);
}
