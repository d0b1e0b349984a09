import type {Document} from '@native-html/render';
import {DomUtils, ElementType, parseDocument} from 'htmlparser2';

import {completeAddress} from '../../core/platform/phone/completeAddress';
import {escapeHtml} from '../../core/texts/escapeHtml';
import {escaparMenores} from './elementos';
import {parentsOf} from './parentsOf';

/** Who typed a text. Only the university may embed pages in it. */
export type Autor = 'aluno' | 'universidade';

const MARCADO = /<\/[a-z]|<(br|hr|img)\b/i;
// Paragraphs may stay open. Students write of such a tag, too.
const PARAGRAFO = /<p[\s>]/i;
const LINHAS_PROPRIAS = /<(br|hr|p|div|h\d|[uod]l|table|pre|blockquote)\b/i;
const E_COMERCIAL = /&(?!(?:[a-z]+\d*|#\d+|#x[\da-f]+);)/gi;

/**
 * What a person typed, as HTML: on a phone as plain text, on the university's pages with an editor that writes HTML.
 * Lines stay lines, and neither "a<b" nor "&copy=1" in an address is code.
 */
export function htmlDoDigitado(texto: string, autor: Autor): string {
  const html = escaparMenores(texto);
  const flMarcado = MARCADO.test(html) || (autor === 'universidade' && PARAGRAFO.test(html));
  const sound = (flMarcado ? html : texto.replaceAll('<', '&lt;')).replace(E_COMERCIAL, '&amp;');
  return LINHAS_PROPRIAS.test(sound) ? sound : `<div style="white-space:pre">${sound}</div>`;
}

// Foreign elements too: a browser, which draws the tables, finds others in them than the parser here.
const REMOVIDO = /^(input|button|select|textarea|style|link|svg|math|video|audio)$/;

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

// Brackets belong to an address in pairs only, and a full stop never ends one.
const ENDERECO =
  /\b((?:https?:\/\/|www\.)(?:\([^\s()<>]*\)|[^\s()<>"“”])*(?:\([^\s()<>]*\)|[^\s()<>"“”.…,;:!?'’*\]}]))/gi;
const SEM_ENDERECOS = /^(a|mathjax|math|svg|style)$/;

/** An address in the text becomes a link: on a phone it couldn't even be copied. */
export function ligarEnderecos(document: Document): void {
  for (const texto of DomUtils.filter(({type}) => type === ElementType.Text, document)) {
    const partes = DomUtils.textContent(texto).split(ENDERECO);
    if (partes.length === 1 || parentsOf(texto).some(({name}) => SEM_ENDERECOS.test(name))) continue;
    const html = partes
      .map(escapeHtml)
      .map((parte, indice) => (indice % 2 ? `<a href="${completeAddress(parte)}">${parte}</a>` : parte))
      .join('');
    DomUtils.replaceElement(texto, parseDocument(`<span>${html}</span>`).children[0]);
  }
}
