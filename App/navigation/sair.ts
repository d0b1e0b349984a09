import {useSyncExternalStore} from 'react';

import {atMost} from '../core/hooks/atMost';
import {registrarEvento} from '../core/log/registrarEvento';
import {reset} from '../core/navigation/navigate';
import {naSessao} from '../core/session/naSessao';
import {session} from '../core/session/session';

// In milliseconds. Long enough to send the usage event with a renewed token if the student's has expired. The
// sign-out doesn't wait longer if the usage log is slow.
const ESPERA_DO_EVENTO = 500;

/**
 * Tells whether the running sign-out still belongs to the current session. Null if none is running. A login that
 * starts meanwhile changes the session and so ends the sign-out.
 */
let emCurso: (() => boolean) | null = null;
const listeners = new Set<() => void>();

export const flSaindo = () => emCurso?.() ?? false;

function marcar(run: typeof emCurso) {
  emCurso = run;
  listeners.forEach(listener => listener());
}

const deslogou = () => registrarEvento(evento => evento.tipoEvento('LOGOUT').status(1));

/**
 * Signs the student out, closes all screens and shows the login screen. If a sign-out is already running, does
 * nothing. `registrar` records a usage event of the screen instead of the app's "LOGOUT".
 */
export async function sair(registrar: () => Promise<void> = deslogou): Promise<void> {
  if (flSaindo()) return;
  // Done before the first `await`: if the student closes the app now, it must not sign in by itself at the next
  // start.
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
    // If a login has ended this sign-out, another sign-out may already be running. Only this one's own mark is
    // removed.
    if (emCurso === run) marcar(null);
  }
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useSaindo = () => useSyncExternalStore(subscribe, flSaindo);
