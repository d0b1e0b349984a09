import type {Element} from '@native-html/render';

/** Returns the elements around a node, beginning with the nearest one. */
export function parentsOf({parent}: Pick<Element, 'parent'>): Element[] {
  const element = parent as Element | null;
  return element?.attribs ? [element, ...parentsOf(element)] : [];
}
