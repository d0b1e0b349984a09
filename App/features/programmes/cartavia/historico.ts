/*
 * Reduces the history of choices to the first entry of each module, in the order given, and marks
 * the one for the given module.
 */
import type {HistoricoCartavia} from '@/api/main/ambiente/cursoTypes';
import {isSameId} from '@/core/texts/isSameId';
import type {Modulo} from './modulos';

export interface EscolhaAnterior extends HistoricoCartavia {
  /** For the module being offered now or next. */
  flAtiva: boolean;
}

export function montarHistorico(
  historico: readonly HistoricoCartavia[],
  {ano, semestre}: Modulo,
): EscolhaAnterior[] {
  const modulos = new Set<string>();
  return historico
    .filter(entrada => {
      // Without anoSemestre, 2024 and 51 are joined to '202451', which matches an anoSemestre of
      // 202451.
      const modulo = String(entrada.anoSemestre ?? `${entrada.ano}${entrada.semestre}`);
      return !modulos.has(modulo) && modulos.add(modulo);
    })
    .map(entrada => ({
      ...entrada,
      flAtiva: isSameId(entrada.ano, ano) && isSameId(entrada.semestre, semestre),
    }));
}
