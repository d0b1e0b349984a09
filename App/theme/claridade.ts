import {processColor} from 'react-native';

// How much red, green and blue contribute to the lightness that the eye perceives.
const PESOS = [0.2126, 0.7152, 0.0722];
export const GAMA = 2.2;

/** Small text on a light background can be read only in colours that are at most this light. */
export const CLARIDADE_MAXIMA = 0.165;
/** Small text on a dark background can be read only in colours that are at least this light. */
export const CLARIDADE_MINIMA = 0.28;

/**
 * The red, green and blue parts of a colour, each from 0 to 255. Undefined for a colour that only the phone can
 * resolve.
 */
export function canaisDe(cor: string): number[] | undefined {
  const valor = processColor(cor);
  return typeof valor === 'number' ? [16, 8, 0].map(bits => (valor >>> bits) & 255) : undefined;
}

/** The lightness of a colour as the eye perceives it, from 0 (black) to 1 (white). */
export const claridadeDe = (canais: number[]) =>
  canais.reduce((soma, canal, indice) => soma + PESOS[indice] * (canal / 255) ** GAMA, 0);

export const rgb = (canais: number[]) => `rgb(${canais.map(Math.round).join(', ')})`;
