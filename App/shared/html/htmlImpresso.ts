import {DomUtils, parseDocument} from 'htmlparser2';

import {desenharFormulas} from './formulas';
import {limitarProfundidade} from './limitarProfundidade';
import {manterConteudo} from './manterConteudo';
import {marcarFormulas} from './marcarFormulas';
import {simplificarMathML} from './mathml';
import {removerScripts} from './removerScripts';
import {typeset} from './typeset';

/** Teachers also write displayed formulas between these. */
const COLCHETES = /\\\[([^]*?)\\\]/g;

/** HTML of a back end for a page that is printed: nothing of it runs, and its formulas are drawn. */
export function htmlImpresso(html: string): string {
  const document = parseDocument(marcarFormulas(html.replace(COLCHETES, '!!@$1@!!')));
  removerScripts(document);
  limitarProfundidade(document);
  simplificarMathML(document);
  manterConteudo(document, true);
  desenharFormulas(document, typeset, {fontSize: 14, lineHeight: 20, flPagina: true});
  return DomUtils.getOuterHTML(document, {encodeEntities: 'utf8'});
}
