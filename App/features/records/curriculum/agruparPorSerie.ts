/*
 * Groups curriculum subjects by series, keeping the order in which series first appear.
 */
import type {DisciplinaMatriz} from '@/api/main/lyceum/notasTypes';
import type {Codigo} from '@/api/types';

interface Serie {
  serie?: Codigo | null;
  disciplinas: DisciplinaMatriz[];
}

const naoInformada = ({serie}: Serie) => serie === undefined || serie === null;

export function agruparPorSerie(disciplinas: readonly DisciplinaMatriz[]): Serie[] {
  // Null and undefined are merged first, or they would form two groups. 1 and '1' stay apart.
  const series = [...new Set(disciplinas.map(({serieIdeal}) => serieIdeal ?? undefined))].map(serie => ({
    serie,
    disciplinas: disciplinas.filter(({serieIdeal}) => (serieIdeal ?? undefined) === serie),
  }));
  return [...series.filter(serie => !naoInformada(serie)), ...series.filter(naoInformada)];
}
