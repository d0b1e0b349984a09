import {processColor} from 'react-native';

// How bright the eye takes red, green and blue.
const PESOS = [0.2126, 0.7152, 0.0722];
export const GAMA = 2.2;

/** The brightest colour that small letters may have on a light ground. */
export const CLARIDADE_MAXIMA = 0.165;
/** The darkest colour that small letters may have on a dark ground. */
export const CLARIDADE_MINIMA = 0.28;

/** Red, green and blue, each from 0 to 255; nothing for a colour that only the phone knows. */
export function canaisDe(cor: string): number[] | undefined {
  const valor = processColor(cor);
  return typeof valor === 'number' ? [16, 8, 0].map(bits => (valor >>> bits) & 255) : undefined;
}

/** From 0, black, to 1, white. */
export const claridadeDe = (canais: number[]) =>
  canais.reduce((soma, canal, indice) => soma + PESOS[indice] * (canal / 255) ** GAMA, 0);

export const rgb = (canais: number[]) => `rgb(${canais.map(Math.round).join(', ')})`;
