import {useSyncExternalStore} from 'react';

import {session} from '../session/session';
import {criarOcupacao} from './criarOcupacao';

const operacoes = criarOcupacao();

/**
 * One operation of this name at a time; a second one resolves with nothing at once. It outlives the component: whoever
 * closes and opens it again sends nothing twice while an answer is owed.
 */
export function useUmaPorVez(operacao: string) {
  // One of another session may never end.
  const nome = () => `${session.number()} ${operacao}`;
  return {
    flEmCurso: useSyncExternalStore(operacoes.ouvir, () => operacoes.isOcupado(nome())),
    umaPorVez: <T>(executar: () => Promise<T>) => operacoes.durante(nome(), executar),
  };
}
