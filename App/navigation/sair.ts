import {useSyncExternalStore} from 'react';

import {atMost} from '../core/dates/atMost';
import {registrarEvento} from '../core/log/registrarEvento';
import {reset} from '../core/navigation/navigate';
import {keyValue} from '../core/platform/storage/keyValue';
import {session} from '../core/session/session';

// A hanging log service must not keep a shared phone signed in.
const ESPERA_DO_EVENTO = 5000;
// A screen's own event needs no answer: it only has to leave before its token is blanked.
const ENVIO_DO_EVENTO = 500;
// The login screen fills these in; one that was never stored is stored as "".
const LEMBRADOS = ['usernameLoginRaOuCpf', 'ultimoUsuario'];

/** The session number of the sign-out that runs. A login ends the run by raising the number. */
let emCurso: number | null = null;
const listeners = new Set<() => void>();

export const flSaindo = () => emCurso !== null && session.isCurrent(emCurso);

function marcar(sessionNumber: number | null) {
  emCurso = sessionNumber;
  listeners.forEach(listener => listener());
}

const ler = (key: string): Promise<[string, string][]> =>
  keyValue.get(key).then(
    value => [[key, value ?? '']],
    () => [],
  );

const deslogou = () => registrarEvento(evento => evento.tipoEvento('LOGOUT').status(1));

/**
 * Signs out and leaves only the login screen. One run at a time in the whole app; a further call does nothing.
 * `registrar` posts a screen's own event in place of the app's "LOGOUT"; both still need the student's token.
 */
export async function sair(registrar?: () => Promise<void>): Promise<void> {
  if (flSaindo()) return;
  let run = session.number();
  marcar(run);
  try {
    await (registrar ? atMost(ENVIO_DO_EVENTO, registrar()) : atMost(ESPERA_DO_EVENTO, deslogou()));
    const lembrados = (await Promise.all(LEMBRADOS.map(ler))).flat();
    if (!session.isCurrent(run)) return;

    const limpeza = session.signOut();
    run = session.number();
    marcar(run);
    await limpeza;
    await keyValue.multiSet(lembrados).catch(() => undefined);
    if (session.isCurrent(run)) reset('LoginScreen');
  } finally {
    // A login may have ended this run, and another one may have begun.
    if (emCurso === run) marcar(null);
  }
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Whether a sign-out runs. */
export const useSaindo = () => useSyncExternalStore(subscribe, flSaindo);
