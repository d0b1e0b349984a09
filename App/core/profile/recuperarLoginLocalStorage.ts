/*
 * Gathers the credentials from the session and two remembered names from storage. Both are read at
 * the same time, and if either fails, the whole call rejects.
 */
import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';

interface RememberedLogin {
  username?: string;
  password?: string;
  /** The login form starts with this login name. */
  usernameLoginRaOuCpf?: string;
  /** A full name. */
  ultimoUsuario?: string;
}

export async function recuperarLoginLocalStorage(): Promise<RememberedLogin> {
  // The stored values are taken by position, so their order must match that of the keys.
  const [credentials, [[, usernameLoginRaOuCpf], [, ultimoUsuario]]] = await Promise.all([
    session.credentials(),
    keyValue.multiGet(['usernameLoginRaOuCpf', 'ultimoUsuario']),
  ]);
  // `||` turns null and blank values alike into undefined.
  return {
    username: credentials.username || undefined,
    password: credentials.password || undefined,
    usernameLoginRaOuCpf: usernameLoginRaOuCpf || undefined,
    ultimoUsuario: ultimoUsuario || undefined,
  };
}
