import {keyValue} from '../platform/storage/keyValue';
import {session} from '../session/session';

/** What the login screen remembers of the last login. */
export interface LoginLembrado {
  username?: string;
  password?: string;
  /** As it was typed: registration number or CPF. */
  usernameLoginRaOuCpf?: string;
  /** The last user's name. */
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
