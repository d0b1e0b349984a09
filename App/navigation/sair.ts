import {useSyncExternalStore} from 'react';

import {atMost} from '../core/hooks/atMost';
import {registrarEvento} from '../core/log/registrarEvento';
import {reset} from '../core/navigation/navigate';
import {naSessao} from '../core/session/naSessao';
import {session} from '../core/session/session';

// Enough for the event to get a new token, should the student's have expired. A slow log service holds up nobody.
const ESPERA_DO_EVENTO = 500;

/** Whether the session is still that of the sign-out that runs. A login ends the run by starting a session. */
let emCurso: (() => boolean) | null = null;
const listeners = new Set<() => void>();

export const flSaindo = () => emCurso?.() ?? false;

function marcar(run: typeof emCurso) {
  emCurso = run;
  listeners.forEach(listener => listener());
}

const deslogou = () => registrarEvento(evento => evento.tipoEvento('LOGOUT').status(1));

/**
 * Signs out and leaves only the login screen. One run at a time in the whole app; a further call does nothing.
 * `registrar` posts a screen's own event in place of the app's "LOGOUT".
 */
export async function sair(registrar: () => Promise<void> = deslogou): Promise<void> {
  if (flSaindo()) return;
  // Before any wait: whoever closes the app now must not find the account open at the next start.
  session.raise();
  void session.closeLogin();
  let run = naSessao();
  marcar(run);
  try {
    await atMost(ESPERA_DO_EVENTO, registrar());
    if (!run()) return;

    const limpeza = session.signOut();
    run = naSessao();
    marcar(run);
    await limpeza;
    if (run()) reset('LoginScreen');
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
