import {canaisDe, CLARIDADE_MAXIMA, claridadeDe, GAMA, rgb} from './claridade';
import {corLegivel} from './corLegivel';
import type {TemaCores} from './temaCores';

/** The colour of small text on a ground of the theme: on a light one, amber and the like are darkened to be read. */
export function corDeTexto(cor: string, colors: TemaCores): string {
  const canais = canaisDe(cor);
  if (colors.isDarkMode || !canais) return corLegivel(cor, colors);
  const claridade = claridadeDe(canais);
  if (claridade <= CLARIDADE_MAXIMA) return cor;
  const parte = (CLARIDADE_MAXIMA / claridade) ** (1 / GAMA);
  return rgb(canais.map(canal => canal * parte));
}
