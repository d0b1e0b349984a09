import {authApi} from '../../core/auth/AuthApi';
import {decodeJwt} from '../../core/firebase/decodeJwt';
import {captureSession} from '../../core/session/captureSession';
import {session} from '../../core/session/session';

/** Unless the token itself says that it still holds, it may have run out. */
function mayHaveExpired(token: string): boolean {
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
export async function getValidToken(): Promise<string> {
  const isCurrent = captureSession();
  const {token} = await session.tokens();
  if (!mayHaveExpired(token)) return token;
  await authApi.getUserDetails();
  // Nobody gets the token of the next student on this phone.
  return isCurrent() ? (await session.tokens()).token : token;
}
