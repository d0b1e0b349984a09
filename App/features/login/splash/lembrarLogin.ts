import {keyValue} from '../../../core/platform/storage/keyValue';
import {session} from '../../../core/session/session';

const LEMBRADO = 'usernameLoginRaOuCpf';

/**
 * The app was closed in the middle of this student's first login: the login screen must not go on filling in the
 * login name of the student before. Another login name of the same person stays as it was typed.
 */
export async function lembrarLogin(username: string): Promise<void> {
  const lembrado = await keyValue.get(LEMBRADO);
  if (!lembrado || !(await session.senhaDe(lembrado))) await keyValue.set(LEMBRADO, username);
}
