import type {Document} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

const EMOJIS =
  /^(?=.*[\p{Extended_Pictographic}\p{Regional_Indicator}\u20e3])[\p{Extended_Pictographic}\p{Emoji_Component}\s]+$/u;

/** Web chats draw emojis as pictures that only their own pages can load. */
export function writeEmojis(document: Document): void {
  for (const picture of DomUtils.getElementsByTagName('img', document)) {
    const {alt = ''} = picture.attribs;
    if (EMOJIS.test(alt)) DomUtils.replaceElement(picture, parseDocument(alt).children[0]);
  }
}
