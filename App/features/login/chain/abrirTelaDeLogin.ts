import {reset} from '../../../core/navigation/navigate';
import {captureSession} from '../../../core/session/captureSession';
import {session} from '../../../core/session/session';

/**
 * Waits until the stored session is emptied, then opens the login screen and closes all others. Does nothing if
 * another login has begun meanwhile.
 */
async function abrirDepoisDe(limpeza: Promise<void>): Promise<void> {
  const isCurrent = captureSession();
  await limpeza;
  if (isCurrent()) reset('LoginScreen');
}

/**
 * Signs the student out and opens the login screen, even while a login is still running. The next start of the app
 * shows the login screen, too.
 */
export const sairDoLogin = (): Promise<void> => abrirDepoisDe(session.signOut());

/**
 * Opens the login screen after a login that has failed, but that the server may not have refused. The next start of
 * the app tries this login again.
 */
export const desistirDoLogin = (): Promise<void> => abrirDepoisDe(session.clear());

/**
 * Opens the login screen if the student leaves the list of courses during a change of course. The next start of the
 * app signs the student in again.
 */
export function desistirDaTroca(): Promise<void> {
  session.raise();
  return desistirDoLogin();
}
