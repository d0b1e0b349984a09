import type {Document} from '@native-html/render';
import {DomUtils} from 'htmlparser2';
import {processColor} from 'react-native';

const COLOR = /(^|;)\s*color\s*:([^;]*)/i;
const GROUND = /(^|;)\s*background(?:-color)?\s*:([^;]*)/i;

/** From 0 (black) to 1 (white); nothing for what is no plain, solid colour. */
function brightness(color: string | undefined): number | undefined {
  const value = color && processColor(color.replace('!important', '').trim());
  if (typeof value !== 'number') return undefined;
  const [alpha, red, green, blue] = [24, 16, 8, 0].map(bits => ((value >>> bits) & 255) / 255);
  return alpha < 0.5 ? undefined : 0.3 * red + 0.59 * green + 0.11 * blue;
}

/** Texts are pasted in black, and on white: on the dark ground neither could be read. */
export function coresNoEscuro(document: Document): void {
  for (const {attribs} of DomUtils.getElementsByTagName('*', document)) {
    const style = attribs.style ?? '';
    const text = brightness(COLOR.exec(style)?.[2]);
    const ground = brightness(GROUND.exec(style)?.[2]);
    if (ground !== undefined && ground > 0.6) {
      if (text === undefined) attribs.style = `${style};color:#000`;
    } else if (text !== undefined && text < 0.28) {
      attribs.style = style.replace(COLOR, '$1');
    }
  }
}
