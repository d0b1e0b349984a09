import {reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

/**
 * Waits until `limpeza` has deleted the stored session, then closes all screens and opens the login screen. Does
 * nothing if another login has begun meanwhile.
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
 * Opens the login screen after a login that has failed. If the server hasn't refused that login, for instance because
 * there was no connection, the next start of the app tries it again.
 */
export const desistirDoLogin = (): Promise<void> => abrirDepoisDe(session.clear());

/**
 * Opens the login screen if the student wanted to change to another course, but leaves the list of courses without
 * choosing one. The next start of the app signs the student in again.
 */
export function desistirDaTroca(): Promise<void> {
  session.raise();
  return desistirDoLogin();
}
