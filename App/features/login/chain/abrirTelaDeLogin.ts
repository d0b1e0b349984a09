import {reset} from '../../../core/navigation/navigate';
import {naSessao} from '../../../core/session/naSessao';
import {session} from '../../../core/session/session';

/** Shows only the login screen, unless another login has begun while the keys were blanked. */
async function abrirDepoisDe(limpeza: Promise<void>): Promise<void> {
  const isCurrent = naSessao();
  await limpeza;
  if (isCurrent()) reset('LoginScreen');
}

/** The user leaves the login, one that still runs too: the next start of the app asks for it again. */
export const sairDoLogin = (): Promise<void> => abrirDepoisDe(session.signOut());

/** A login has failed that nobody may have refused: the next start of the app tries it again. */
export const desistirDoLogin = (): Promise<void> => abrirDepoisDe(session.clear());

/** The same for a change of course that the student goes back from: the next start goes on with it. */
export function desistirDaTroca(): Promise<void> {
  session.raise();
  return desistirDoLogin();
}
