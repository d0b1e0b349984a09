import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';

/** What the phone has stored of the last login, for the login screen. */
export interface LoginLembrado {
  username?: string;
  password?: string;
  /** What the student typed as login name: the registration number or the CPF. */
  usernameLoginRaOuCpf?: string;
  /** The name of the last user. */
  ultimoUsuario?: string;
}

export async function recuperarLoginLocalStorage(): Promise<LoginLembrado> {
  const [credenciais, [[, usernameLoginRaOuCpf], [, ultimoUsuario]]] = await Promise.all([
    session.credenciais(),
    keyValue.multiGet(['usernameLoginRaOuCpf', 'ultimoUsuario']),
  ]);
  return {
    username: credenciais.username || undefined,
    password: credenciais.password || undefined,
    usernameLoginRaOuCpf: usernameLoginRaOuCpf || undefined,
    ultimoUsuario: ultimoUsuario || undefined,
  };
}
