import type {Mascara} from '../../core/texts/mascaras';

interface Campo {
  texto: string;
  /** Where the next sign will stand. */
  cursor: number;
}

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The place behind the nth digit. */
function behindDigit(text: string, count: number) {
  let place = 0;
  for (let seen = 0; seen < count; place++) if (/\d/.test(text[place])) seen++;
  return place;
}

/**
 * What a masked field holds after the student has typed, pasted or deleted something: the caret stays between the same
 * digits.
 */
export function mascarar(mascara: Mascara, antes: string, {texto, cursor}: Campo): Campo {
  const behind = digitsOf(texto.slice(cursor));
  const masked = mascara(texto);
  const digits = digitsOf(masked);
  // In the middle of a full field a further digit would push out the last one: it is refused, as elsewhere.
  if (!digits.endsWith(behind))
    return {texto: antes, cursor: behindDigit(antes, digitsOf(antes).length - behind.length)};
  return {
    texto: masked,
    cursor: behind ? behindDigit(masked, digits.length - behind.length) : masked.length,
  };
}

/** How a value that nobody typed shows: as it is, where the mask would take something out of it. */
export function mostrar(mascara: Mascara, valor: string): string {
  const signs = (text: string) => text.replace(/[^\p{L}\d]/gu, '');
  const texto = mascara(valor);
  return signs(texto).endsWith(signs(valor)) ? texto : valor;
}
