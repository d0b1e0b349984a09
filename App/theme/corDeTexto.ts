import {processColor} from 'react-native';

import {corLegivel} from './corLegivel';
import type {TemaCores} from './temaCores';

// How bright the eye takes red, green and blue, and the brightest text that small letters on a light ground allow.
const PESOS = [0.2126, 0.7152, 0.0722];
const GAMA = 2.2;
const CLARIDADE_MAXIMA = 0.17;

/** The colour of small text on a ground of the theme: on a light one, amber and the like are darkened to be read. */
export function corDeTexto(cor: string, colors: TemaCores): string {
  const valor = processColor(cor);
  if (colors.isDarkMode || typeof valor !== 'number') return corLegivel(cor, colors);
  const canais = [16, 8, 0].map(bits => (valor >>> bits) & 255);
  const claridade = canais.reduce((soma, canal, indice) => soma + PESOS[indice] * (canal / 255) ** GAMA, 0);
  if (claridade <= CLARIDADE_MAXIMA) return cor;
  const parte = (CLARIDADE_MAXIMA / claridade) ** (1 / GAMA);
  return `rgb(${canais.map(canal => Math.round(canal * parte)).join(', ')})`;
}
