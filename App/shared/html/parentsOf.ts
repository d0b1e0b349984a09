/*
 * Lists the elements around a node, nearest first; the document has no `attribs` and ends the
 * list.
 */
import type {Element} from '@native-html/render';

export function parentsOf({parent}: Pick<Element, 'parent'>): Element[] {
  const element = parent as Element | null;
  return element?.attribs ? [element, ...parentsOf(element)] : [];
}
