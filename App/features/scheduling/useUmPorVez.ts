import {useSyncExternalStore} from 'react';

import {criarOcupacao} from '../../core/hooks/criarOcupacao';
import {session} from '../../core/session/session';

// Outlives sheets and screens: a student who closes and opens them again books nothing twice while an answer is owed.
const agendamentos = criarOcupacao();

const doAluno = () => String(session.number());

/** One booking, change or cancellation at a time; a second one resolves with nothing at once. */
export function useUmPorVez() {
  return {
    flEnviando: useSyncExternalStore(agendamentos.ouvir, () => agendamentos.isOcupado(doAluno())),
    umPorVez: <T>(enviar: () => Promise<T>) => agendamentos.durante(doAluno(), enviar),
  };
}
