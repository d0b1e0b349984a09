import {DomUtils, parseDocument} from 'htmlparser2';

import {escaparMenores} from './elementos';
import {semMarcasDeFormula} from './marcarFormulas';

const INICIO_DE_LINHA = /<(?:br|p|div|li|tr|h[1-6])\b/gi;

/** The bare text of HTML, for a list: without tags and formula marks, its entities decoded. */
export function textoSemHtml(html: string): string {
  // A text of digits comes as a number.
  const linhas = escaparMenores(semMarcasDeFormula(String(html))).replace(INICIO_DE_LINHA, '\n$&');
  return DomUtils.innerText(parseDocument(linhas).children)
    .replace(/\s*\n\s*/g, '\n')
    .trim();
}
