import {authApi} from '@/core/auth/AuthApi';
import {decodeJwt} from '@/core/firebase/decodeJwt';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

function mayHaveExpired(token: string): boolean {
  try {
    return !(Number(decodeJwt(token).exp) * 1000 > Date.now());
  } catch {
    return true;
  }
}

/** For a page of another system, which can't renew the token itself. */
export async function getValidToken(): Promise<string> {
  const isCurrent = captureSession();
  const {token} = await session.tokens();
  if (!mayHaveExpired(token)) return token;
  // Any request would do, because after a 401 the app renews the token.
  await authApi.getUserDetails();
  // After a sign-out the stored token may belong to the next student on this phone.
  return isCurrent() ? (await session.tokens()).token : token;
}
