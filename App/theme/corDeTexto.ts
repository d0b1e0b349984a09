import {canaisDe, CLARIDADE_MAXIMA, claridadeDe, GAMA, rgb} from './claridade';
import {corLegivel} from './corLegivel';
import type {TemaCores} from './temaCores';

/**
 * Makes a colour readable as small text on the theme's background. On a light background colours such as amber are
 * darkened; for a dark one see `corLegivel`.
 */
export function corDeTexto(cor: string, colors: TemaCores): string {
  const canais = canaisDe(cor);
  if (colors.isDarkMode || !canais) return corLegivel(cor, colors);
  const claridade = claridadeDe(canais);
  if (claridade <= CLARIDADE_MAXIMA) return cor;
  const parte = (CLARIDADE_MAXIMA / claridade) ** (1 / GAMA);
  return rgb(canais.map(canal => canal * parte));
}
