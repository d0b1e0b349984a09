import {canaisDe, CLARIDADE_MINIMA, claridadeDe, GAMA, rgb} from './claridade';
import type {TemaCores} from './temaCores';

// Of 255. A colour whose red, green and blue parts all lie below this counts as dark, and `onSurface` replaces it.
// Red and amber have a brighter part, and keep their hue.
const DARKEST_CHANNEL = 160;

/**
 * Lightens a colour until small text in it can be read on a dark background. The colour is first made as vivid as
 * possible; if that isn't enough, white is added.
 */
export function clarear(canais: number[]): string {
  const vivos = canais.map(canal => canal / Math.max(...canais));
  const claridade = claridadeDe(vivos.map(canal => canal * 255));
  const branco = Math.max(0, (CLARIDADE_MINIMA - claridade) / (1 - claridade));
  return rgb(vivos.map(canal => 255 * (branco + (1 - branco) * canal ** GAMA) ** (1 / GAMA)));
}

/**
 * Makes a colour readable as text or icon on the theme's background. In the dark appearance `onSurface` replaces dark
 * colours, and colours such as red are lightened. In the light appearance the colour stays as it is.
 */
export function corLegivel(cor: string, {isDarkMode, onSurface}: TemaCores): string {
  const canais = isDarkMode && canaisDe(cor);
  if (!canais) return cor;
  if (canais.every(canal => canal < DARKEST_CHANNEL)) return onSurface;
  return claridadeDe(canais) >= CLARIDADE_MINIMA ? cor : clarear(canais);
}
