/*
 * Turns a text from a back end into the document that is drawn. Typed text is first made into
 * HTML, formulas are marked while it is still a string, and after parsing each step changes the
 * same document in place. Who typed the text decides whether frames are removed or addresses
 * become links. Formulas are drawn last, and only where a `typeset` is given.
 */
import type {Document} from '@native-html/render';
import {parseDocument} from 'htmlparser2';

import {ajustarCores, type Cores} from './ajustarCores';
import {arrumarListas} from './arrumarListas';
import {type Autor, htmlDoDigitado, ligarEnderecos, removerMolduras} from './digitado';
import {desenharFormulas, type Typeset} from './formulas';
import {limitarProfundidade} from './limitarProfundidade';
import {manterConteudo} from './manterConteudo';
import {marcarFormulas} from './marcarFormulas';
import {simplificarMathML} from './mathml';
import {nomearTextos} from './nomearTextos';
import {removerScripts} from './removerScripts';
import {soltarMedidas} from './soltarMedidas';
import {tirarMargens} from './tirarMargens';
import {writeEmojis} from './writeEmojis';

interface Options {
  fontSize: number;
  lineHeight: number;
  fontScale?: number;
  cores: Cores;
  typeset?: Typeset;
  /** Who typed the text; without one a system wrote it as HTML. */
  digitadoPor?: Autor;
}

/** From the text of a back end to the document that is drawn. */
export function prepararHtml(html: string, {cores, typeset, digitadoPor, ...sizes}: Options): Document {
  const texto = digitadoPor ? htmlDoDigitado(html, digitadoPor) : html;
  const document = parseDocument(marcarFormulas(texto).replace('style="<', ''));
  removerScripts(document);
  // Comes early because later steps look up the parents of an element by recursion, as
  // `manterConteudo` does through `parentsOf`.
  limitarProfundidade(document);
  simplificarMathML(document);
  writeEmojis(document);
  if (digitadoPor === 'aluno') removerMolduras(document);
  if (digitadoPor === 'universidade') ligarEnderecos(document);
  manterConteudo(document);
  soltarMedidas(document, sizes.fontSize);
  arrumarListas(document);
  tirarMargens(document);
  ajustarCores(document, cores);
  if (typeset) {
    desenharFormulas(document, typeset, sizes);
    // Has to follow the drawing: it reads `line` and `tex` from the `mathjax` elements, and
    // `marcarFormulas` writes neither.
    nomearTextos(document, sizes.lineHeight);
  }
  return document;
}
