import {reset} from '@/core/navigation/navigate';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

async function abrirDepoisDe(limpeza: Promise<void>): Promise<void> {
  const isCurrent = captureSession();
  await limpeza;
  if (isCurrent()) reset('LoginScreen');
}

/** The next start of the app shows the login screen, too. */
export const sairDoLogin = (): Promise<void> => abrirDepoisDe(session.signOut());

/** The next start of the app tries the login again, unless it was refused. */
export const desistirDoLogin = (): Promise<void> => abrirDepoisDe(session.clear());

/** Leaves the choice of a course. The next start of the app signs the student in again. */
export function desistirDaTroca(): Promise<void> {
  session.raise();
  return desistirDoLogin();
}
