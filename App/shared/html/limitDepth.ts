/*
 * Unwraps what stands more than `DEEPEST` levels below the document. Parents come before their
 * children in the list, so a parent's depth is known by the time it is needed.
 */
import type {Document} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {unwrap} from './unwrap';

const DEEPEST = 100;

/** Thousands of nested views would crash the app. */
export function limitDepth(document: Document): void {
  const depths = new Map<unknown, number>([[document, 0]]);
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    const depth = (depths.get(element.parent) ?? 0) + 1;
    if (depth <= DEEPEST) {
      depths.set(element, depth);
      continue;
    }
    unwrap(element);
  }
}
