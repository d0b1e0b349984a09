import type {HistoricoCartavia} from '@/api/main/ambiente/cursoTypes';
import {isSameId} from '@/core/texts/isSameId';
import type {Modulo} from './modulos';

export interface EscolhaAnterior extends HistoricoCartavia {
  /**
   * Whether this is the student's choice for the current or coming module. All other choices belong to earlier
   * modules.
   */
  flAtiva: boolean;
}

/** Lists one choice for each module. If the server sends several for the same module, the first one counts. */
export function montarHistorico(
  historico: readonly HistoricoCartavia[],
  {ano, semestre}: Modulo,
): EscolhaAnterior[] {
  const modulos = new Set<string>();
  return historico
    .filter(entrada => {
      const modulo = String(entrada.anoSemestre ?? `${entrada.ano}${entrada.semestre}`);
      return !modulos.has(modulo) && modulos.add(modulo);
    })
    .map(entrada => ({
      ...entrada,
      flAtiva: isSameId(entrada.ano, ano) && isSameId(entrada.semestre, semestre),
    }));
}
