import type {Document} from '@native-html/render';
import {parseDocument} from 'htmlparser2';

import {coresNoEscuro} from './coresNoEscuro';
import {type Autor, htmlDoDigitado, ligarEnderecos, removerMolduras} from './digitado';
import {desenharFormulas, type Typeset} from './formulas';
import {limitarProfundidade} from './limitarProfundidade';
import {limparTags} from './limparTags';
import {manterConteudo} from './manterConteudo';
import {marcarFormulas} from './marcarFormulas';
import {simplificarMathML} from './mathml';
import {numerarListas} from './numerarListas';
import {removerScripts} from './removerScripts';
import {soltarMedidas} from './soltarMedidas';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  flEscuro: boolean;
  typeset?: Typeset;
  /** Who typed the text; without one a system wrote it as HTML. */
  digitadoPor?: Autor;
}

/** From the text of a back end to the document that is drawn. */
export function prepararHtml(html: string, {flEscuro, typeset, digitadoPor, ...sizes}: Options): Document {
  const texto = digitadoPor ? htmlDoDigitado(html, digitadoPor) : html;
  const document = parseDocument(limparTags(marcarFormulas(texto)));
  removerScripts(document);
  limitarProfundidade(document);
  simplificarMathML(document);
  if (digitadoPor === 'aluno') removerMolduras(document);
  if (digitadoPor === 'universidade') ligarEnderecos(document);
  manterConteudo(document);
  soltarMedidas(document);
  numerarListas(document);
  if (flEscuro) coresNoEscuro(document);
  if (typeset) desenharFormulas(document, typeset, sizes);
  return document;
}
