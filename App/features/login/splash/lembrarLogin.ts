import {keyValue} from '../../../core/platform/storage/keyValue';
import {session} from '../../../core/session/session';

const LEMBRADO = 'usernameLoginRaOuCpf';

/**
 * Stores the login name that the login screen will fill in. Normally the login screen has stored it already, unless
 * the app was closed during this student's first login. So the name is stored only if there is none yet, or if the
 * stored one belongs to another person. Another login name of the same person is kept.
 */
export async function lembrarLogin(username: string): Promise<void> {
  const lembrado = await keyValue.get(LEMBRADO);
  if (!lembrado || !(await session.passwordOf(lembrado))) await keyValue.set(LEMBRADO, username);
}
