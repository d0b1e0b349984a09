import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';

const LEMBRADO = 'usernameLoginRaOuCpf';

/**
 * Stores the login name that the login screen fills in next time, if none is stored or if the stored one belongs to
 * another person. Usually the login screen has already stored the name. It hasn't if the app was closed during this
 * student's first login.
 */
export async function lembrarLogin(username: string): Promise<void> {
  const lembrado = await keyValue.get(LEMBRADO);
  if (!lembrado || !(await session.passwordOf(lembrado))) await keyValue.set(LEMBRADO, username);
}
