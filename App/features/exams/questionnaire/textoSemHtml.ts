import {DomUtils, parseDocument} from 'htmlparser2';

/** The bare text of a statement: without tags, its entities decoded. */
export const textoSemHtml = (texto: string): string =>
  DomUtils.textContent(parseDocument(texto.replace(/<[^>]*>/g, '').replace(/</g, '&lt;'))).trim();
