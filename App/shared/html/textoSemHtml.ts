/*
 * Works first on the string, where it adds breaks before block tags and writes simple powers as
 * raised digits, then on the parsed tree, where formulas become text and templates are emptied.
 */
import {DomUtils, parseDocument} from 'htmlparser2';

import {escapeHtml} from '../../core/texts/escapeHtml';
import {escaparMenores} from './elementos';
import {semMarcasDeFormula} from './marcarFormulas';
import {lerMathML, simplificarMathML} from './mathml';
import {writeEmojis} from './writeEmojis';

const LINHA = /<\/?(?:br|p|div|center|li|d[dt]|tr|table|h[1-6]|hr|pre|blockquote|option|legend|summary)\b/gi;
const CELULA = /<t[dh]\b/gi;
/**
 * Matches only digits and hyphens in a tag without attributes: "-3" becomes "⁻³", as the hyphen is
 * no number and falls back to "⁻".
 */
const EXPOENTE = /<sup>([\d-]+)<\/sup>/gi;
const EXPOENTES = '⁰¹²³⁴⁵⁶⁷⁸⁹';

/** The bare text of HTML, for a list: without tags and formula marks, its entities decoded. */
export function textoSemHtml(html: string): string {
  // A text of digits comes as a number.
  const linhas = escaparMenores(semMarcasDeFormula(String(html)))
    .replace(LINHA, '\n$&')
    .replace(CELULA, ' $&')
    .replace(EXPOENTE, (_, digitos: string) =>
      digitos.replace(/./g, digito => EXPOENTES[Number(digito)] ?? '⁻'),
    );
  const document = parseDocument(linhas);
  simplificarMathML(document);
  writeEmojis(document);
  for (const element of DomUtils.getElementsByTagName(name => /^(math|template|xml)$/.test(name), document)) {
    // Escaped, since a "<" in a formula could be parsed as a tag.
    const formula = element.name === 'math' ? escapeHtml(lerMathML(element)) : '';
    element.children = parseDocument(formula).children;
  }
  return DomUtils.innerText(document.children)
    .replace(/\s*\n\s*/g, '\n')
    .trim();
}
