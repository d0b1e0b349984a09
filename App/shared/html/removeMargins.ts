import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

import {DRAWN_BY_BROWSER} from './keepContent';
import {changeStyle} from './style';

function removeAtEnd({children}: Document | Element, margin: string, end: 0 | -1) {
  const child = children.filter(child => 'children' in child || DomUtils.textContent(child).trim()).at(end);
  if (!child || !('attribs' in child) || DRAWN_BY_BROWSER.test(child.name)) return;
  changeStyle(child, margin, '0');
  // `removeMargins` calls this function for each list item.
  if (child.name !== 'li') removeAtEnd(child, margin, end);
}

/** The app itself sets the distances around a text and its list items. */
export function removeMargins(document: Document): void {
  for (const container of [document, ...DomUtils.getElementsByTagName('li', document)]) {
    removeAtEnd(container, 'margin-top', 0);
    removeAtEnd(container, 'margin-bottom', -1);
  }
}
