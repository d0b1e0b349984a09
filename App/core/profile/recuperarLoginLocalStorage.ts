import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';

/** What the phone has stored of the last login, for the login screen. */
export interface RememberedLogin {
  username?: string;
  password?: string;
  /** What the student typed as login name: the registration number or the CPF. */
  usernameLoginRaOuCpf?: string;
  /** The full name of the student who signed in last. */
  ultimoUsuario?: string;
}

export async function recuperarLoginLocalStorage(): Promise<RememberedLogin> {
  const [credentials, [[, usernameLoginRaOuCpf], [, ultimoUsuario]]] = await Promise.all([
    session.credentials(),
    keyValue.multiGet(['usernameLoginRaOuCpf', 'ultimoUsuario']),
  ]);
  return {
    username: credentials.username || undefined,
    password: credentials.password || undefined,
    usernameLoginRaOuCpf: usernameLoginRaOuCpf || undefined,
    ultimoUsuario: ultimoUsuario || undefined,
  };
}
