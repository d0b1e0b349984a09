import type {Document} from '@native-html/render';
import {parseDocument} from 'htmlparser2';

import {coresNoEscuro} from './coresNoEscuro';
import {desenharFormulas, type Typeset} from './formulas';
import {limitarProfundidade} from './limitarProfundidade';
import {limparTags} from './limparTags';
import {marcarFormulas} from './marcarFormulas';
import {removerScripts} from './removerScripts';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  flEscuro: boolean;
  typeset?: Typeset;
}

/** From the text of a back end to the document that is drawn. */
export function prepararHtml(html: string, {flEscuro, typeset, ...sizes}: Options): Document {
  const document = parseDocument(limparTags(marcarFormulas(html)));
  removerScripts(document);
  limitarProfundidade(document);
  if (flEscuro) coresNoEscuro(document);
  if (typeset) desenharFormulas(document, typeset, sizes);
  return document;
}
