import {canaisDe, CLARIDADE_MINIMA, claridadeDe, GAMA, rgb} from './claridade';
import type {TemaCores} from './temaCores';

// Of 255. Status colours such as red and amber have a channel above it, and keep their hue.
const DARKEST_CHANNEL = 160;

/** A colour as bright as small letters need it on a dark ground: as vivid as its hue allows; the rest is white. */
export function clarear(canais: number[]): string {
  const vivos = canais.map(canal => canal / Math.max(...canais));
  const claridade = claridadeDe(vivos.map(canal => canal * 255));
  const branco = Math.max(0, (CLARIDADE_MINIMA - claridade) / (1 - claridade));
  return rgb(vivos.map(canal => 255 * (branco + (1 - branco) * canal ** GAMA) ** (1 / GAMA)));
}

/**
 * The colour of a text or icon on a ground of the theme: in dark appearance a dark one gives way to `onSurface`, and
 * reds and the like are lightened.
 */
export function corLegivel(cor: string, {isDarkMode, onSurface}: TemaCores): string {
  const canais = isDarkMode && canaisDe(cor);
  if (!canais) return cor;
  if (canais.every(canal => canal < DARKEST_CHANNEL)) return onSurface;
  return claridadeDe(canais) >= CLARIDADE_MINIMA ? cor : clarear(canais);
}
