import {keyValue} from '../../../core/platform/storage/keyValue';
import {session} from '../../../core/session/session';

const LEMBRADO = 'usernameLoginRaOuCpf';

/**
 * Stores the login name that the login screen fills in, if none is stored or the stored one belongs to another person.
 * That happens if the app was closed during this student's first login. Another login name of the same person stays
 * stored.
 */
export async function lembrarLogin(username: string): Promise<void> {
  const lembrado = await keyValue.get(LEMBRADO);
  if (!lembrado || !(await session.passwordOf(lembrado))) await keyValue.set(LEMBRADO, username);
}
