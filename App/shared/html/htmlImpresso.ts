import {DomUtils, parseDocument} from 'htmlparser2';

import {desenharFormulas} from './formulas';
import {limitarProfundidade} from './limitarProfundidade';
import {manterConteudo} from './manterConteudo';
import {marcarFormulas} from './marcarFormulas';
import {simplificarMathML} from './mathml';
import {removerScripts} from './removerScripts';
import {typeset} from './typeset';
import {writeEmojis} from './writeEmojis';

/** HTML of a back end for a page that is printed: nothing of it runs, and its formulas are drawn. */
export function htmlImpresso(html: string): string {
  const document = parseDocument(marcarFormulas(html));
  removerScripts(document);
  limitarProfundidade(document);
  simplificarMathML(document);
  writeEmojis(document);
  manterConteudo(document, true);
  desenharFormulas(document, typeset, {fontSize: 14, flPagina: true});
  return DomUtils.getOuterHTML(document, {encodeEntities: 'utf8'});
}
