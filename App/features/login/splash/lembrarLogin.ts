import {keyValue} from '@/core/platform/storage/keyValue';
import {session} from '@/core/session/session';

const LEMBRADO = 'usernameLoginRaOuCpf';

/** The login screen hasn't stored the name if the app was closed during this student's first login. */
export async function lembrarLogin(username: string): Promise<void> {
  const lembrado = await keyValue.get(LEMBRADO);
  if (!lembrado || !(await session.passwordOf(lembrado))) await keyValue.set(LEMBRADO, username);
}
