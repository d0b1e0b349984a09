import {useSyncExternalStore} from 'react';

import {atMost} from '../core/hooks/atMost';
import {postEvent} from '../core/log/postEvent';
import {reset} from '../core/navigation/navigate';
import {captureSession} from '../core/session/captureSession';
import {session} from '../core/session/session';

// In milliseconds. Long enough to send the usage event with a renewed token if the student's has expired. The
// sign-out doesn't wait longer if the usage log is slow.
const EVENT_TIMEOUT_MS = 500;

/**
 * Tells whether the running sign-out still belongs to the current session. Null if none is running. A login that
 * starts meanwhile changes the session and so ends the sign-out.
 */
let running: (() => boolean) | null = null;
const listeners = new Set<() => void>();

export const isSigningOut = () => running?.() ?? false;

function setRunning(run: typeof running) {
  running = run;
  listeners.forEach(listener => listener());
}

const logSignOut = () => postEvent(evento => evento.tipoEvento('LOGOUT').status(1));

/**
 * Signs the student out, closes all screens and shows the login screen. If a sign-out is already running, does
 * nothing. `logEvent` records a usage event of the screen instead of the app's "LOGOUT".
 */
export async function signOut(logEvent: () => Promise<void> = logSignOut): Promise<void> {
  if (isSigningOut()) return;
  // Done before the first `await`: if the student closes the app now, it must not sign in by itself at the next
  // start.
  session.raise();
  void session.closeLogin();
  let run = captureSession();
  setRunning(run);
  try {
    await atMost(EVENT_TIMEOUT_MS, logEvent());
    if (!run()) return;

    const clearing = session.signOut();
    run = captureSession();
    setRunning(run);
    await clearing;
    if (run()) reset('LoginScreen');
  } finally {
    // If a login has ended this sign-out, another sign-out may already be running. Only this one's own mark is
    // removed.
    if (running === run) setRunning(null);
  }
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const useIsSigningOut = () => useSyncExternalStore(subscribe, isSigningOut);
