import type {Document, Element} from '@native-html/render';
import {DomUtils} from 'htmlparser2';

const IMPORTANTE = /!\s*important/gi;
const POSICAO = /(^|;)\s*position\s*:[^;]*/gi;
// Without its position an element would still be moved by the others.
const MEDIDAS =
  /(^|;)\s*(?:(?:min-)?width|(?:min-|max-)?height|aspect-ratio|flex[\w-]*|top|right|bottom|left|transform)\s*:[^;]*/gi;

// Tables scroll by themselves; the others fit the page.
const COM_MEDIDAS = /^(table|img|iframe|svg|math|video|audio)$/;

/** Pages are written for wide screens: a text with a size or position of its own would run off a phone's. */
export function soltarMedidas(document: Document): void {
  const comMedidas = new Set<unknown>();
  for (const element of DomUtils.getElementsByTagName('*', document) as Element[]) {
    const {name, attribs, parent} = element;
    if (COM_MEDIDAS.test(name) || comMedidas.has(parent)) comMedidas.add(element);
    if (!attribs.style) continue;
    // The renderer takes "red !important" for the name of a colour.
    const estilo = attribs.style.replace(IMPORTANTE, '').replace(POSICAO, '$1');
    attribs.style = comMedidas.has(element) ? estilo : estilo.replace(MEDIDAS, '$1');
  }
}
