import type {HistoricoCartavia} from '../../../api/main/ambiente/cursoTypes';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {Modulo} from './modulos';

export interface EscolhaAnterior extends HistoricoCartavia {
  /** It belongs to the module on offer. */
  flAtiva: boolean;
}

/** One choice a module, the first that the server names. */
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
      flAtiva: mesmoCodigo(entrada.ano, ano) && mesmoCodigo(entrada.semestre, semestre),
    }));
}
