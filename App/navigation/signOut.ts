import {useSyncExternalStore} from 'react';

import {atMost} from '@/core/basics/atMost';
import {createValue} from '@/core/basics/createValue';
import {postEvent} from '@/core/log/postEvent';
import {reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

// How long, in milliseconds, a sign-out waits at most until its usage event has been sent.
const EVENT_TIMEOUT_MS = 500;

/**
 * `isCurrent` tells whether the running sign-out still belongs to the current session. Null if no sign-out is
 * running. A login that starts during a sign-out changes the session, and the sign-out then stops.
 */
const running = createValue<{isCurrent: (() => boolean) | null}>({isCurrent: null});

const isSigningOut = () => running.get().isCurrent?.() ?? false;

const logSignOut = () => postEvent(evento => evento.tipoEvento('LOGOUT').status(1));

/**
 * Signs the student out, closes all screens and shows the login screen. Does nothing if a sign-out is already
 * running. `logEvent` can send a usage event of the calling screen in place of the usual "LOGOUT".
 */
export async function signOut(logEvent: () => Promise<void> = logSignOut): Promise<void> {
  if (isSigningOut()) return;
  // Ends the session before the first `await`, and notes that the next start mustn't sign in by itself. The student
  // may close the app at any moment.
  session.raise();
  void session.closeLogin();
  let isCurrent = captureSession();
  running.change({isCurrent});
  try {
    await atMost(EVENT_TIMEOUT_MS, logEvent());
    if (!isCurrent()) return;

    const clearing = session.signOut();
    isCurrent = captureSession();
    running.change({isCurrent});
    await clearing;
    if (isCurrent()) reset('LoginScreen');
  } finally {
    // A login stops a running sign-out, and the student may have started a second sign-out after that login.
    // `running` then belongs to the second one, which must not be marked as ended here.
    if (running.get().isCurrent === isCurrent) running.change({isCurrent: null});
  }
}

export const useIsSigningOut = () => useSyncExternalStore(running.listen, isSigningOut);
