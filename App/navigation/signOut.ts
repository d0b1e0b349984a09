import {useSyncExternalStore} from 'react';

import {atMost} from '@/core/basics/atMost';
import {createValue} from '@/core/basics/createValue';
import {postEvent} from '@/core/log/postEvent';
import {reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {forgetDraftsAboutOthers} from '@/core/session/draftOf';
import {session} from '@/core/session/session';

const EVENT_TIMEOUT_MS = 500;

/** `isCurrent` gives false once a login has changed the session, which ends the running sign-out. */
const running = createValue<{isCurrent: (() => boolean) | null}>({isCurrent: null});

const isSigningOut = () => running.get().isCurrent?.() ?? false;

const logSignOut = () => postEvent(evento => evento.tipoEvento('LOGOUT').status(1));

export async function signOut(logEvent: () => Promise<void> = logSignOut): Promise<void> {
  if (isSigningOut()) return;
  // Before the first `await`, because the student may close the app at any moment.
  session.raise();
  void session.closeLogin();
  forgetDraftsAboutOthers();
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
    // After a login the student may have started a second sign-out, which `running` then belongs to.
    if (running.get().isCurrent === isCurrent) running.change({isCurrent: null});
  }
}

export const useIsSigningOut = () => useSyncExternalStore(running.listen, isSigningOut);
