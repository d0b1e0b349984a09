import {useSyncExternalStore} from 'react';

import type {InscricaoCaptacao} from '../../../api/gateway/candidatoTypes';
import {criarOcupacao} from '../../../core/hooks/criarOcupacao';
import {session} from '../../../core/session/session';

// Outlives the steps, which are drawn anew after each reading: what is on its way isn't sent a second time.
const operacoes = criarOcupacao();

/** One operation of a kind at a time for an application; a second one resolves with nothing at once. */
export function useUmaPorVez(operacao: string, {cdCandidato}: InscricaoCaptacao) {
  // A download of another session may never end.
  const nome = `${session.number()} ${operacao} ${cdCandidato}`;
  return {
    flEmCurso: useSyncExternalStore(operacoes.ouvir, () => operacoes.isOcupado(nome)),
    umaPorVez: <T>(executar: () => Promise<T>) => operacoes.durante(nome, executar),
  };
}
