import {authApi} from '../../core/auth/AuthApi';
import {decodeJwt} from '../../core/firebase/decodeJwt';
import {naSessao} from '../../core/session/naSessao';
import {session} from '../../core/session/session';

/** Unless the token itself says that it still holds, it may have run out. */
function podeTerVencido(token: string): boolean {
  try {
    return !(Number(decodeJwt(token).exp) * 1000 > Date.now());
  } catch {
    return true;
  }
}

/**
 * The session's token for a page of another system, which can only refuse one that has run out. A request gets it
 * renewed.
 */
export async function tokenVigente(): Promise<string> {
  const isAtual = naSessao();
  const {token} = await session.tokens();
  if (!podeTerVencido(token)) return token;
  await authApi.getUserDetails();
  // Nobody gets the token of the next student on this phone.
  return isAtual() ? (await session.tokens()).token : token;
}
