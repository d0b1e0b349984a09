import type {Document} from '@native-html/render';
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';
import {escaparMenores} from './elementos';

/** Who typed a text. Only the university may embed pages in it. */
export type Autor = 'aluno' | 'universidade';

const MARCADO = /<\/[a-z]|<(br|hr|img)\b/i;
const LINHAS_PROPRIAS = /<(br|hr|p|div|h\d|[uod]l|table|pre|blockquote)\b/i;
const E_COMERCIAL = /&(?!(?:[a-z]+\d*|#\d+|#x[\da-f]+);)/gi;

/**
 * What a person typed, as HTML: on a phone as plain text, on the university's pages with an editor that writes HTML.
 * Lines stay lines, and neither "a<b" nor "&copy=1" in an address is code.
 */
export function htmlDoDigitado(texto: string): string {
  const html = escaparMenores(texto);
  const sound = (MARCADO.test(html) ? html : texto.replaceAll('<', '&lt;')).replace(E_COMERCIAL, '&amp;');
  return LINHAS_PROPRIAS.test(sound) ? sound : `<div style="white-space:pre">${sound}</div>`;
}

// Foreign elements too: a browser, which draws the tables, finds others in them than the parser here.
const REMOVIDO = /^(input|button|select|textarea|style|svg|math)$/;

/** No page of a stranger opens within a student's text: a link to it takes its place. Nor are there any forms. */
export function removerMolduras(document: Document): void {
  for (const element of DomUtils.getElementsByTagName('*', document)) {
    if (REMOVIDO.test(element.name)) DomUtils.removeElement(element);
    if (element.name === 'form') element.name = 'div';
    if (element.name !== 'iframe') continue;
    const src = escapeHtml(element.attribs.src);
    DomUtils.replaceElement(element, parseDocument(`<a href="${src}">${src}</a>`).children[0]);
  }
}
