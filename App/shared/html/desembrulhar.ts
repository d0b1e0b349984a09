import type {Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

/** Takes an element away and leaves what it holds. */
export function desembrulhar(element: Element): void {
  for (const child of [...element.children]) DomUtils.prepend(element, child);
  DomUtils.removeElement(element);
}
