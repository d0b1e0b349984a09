import {authApi} from '@/core/auth/AuthApi';
import {decodeJwt} from '@/core/firebase/decodeJwt';
import {captureSession} from '@/core/session/captureSession';
import {session} from '@/core/session/session';

/** Tells whether the token may have expired. A token that can't be read counts as expired. */
function mayHaveExpired(token: string): boolean {
  try {
    return !(Number(decodeJwt(token).exp) * 1000 > Date.now());
  } catch {
    return true;
  }
}

/**
 * Returns a session token that hasn't expired, for a page of another system, which can't renew the token itself. If
 * the stored token may have expired, the app first sends a request to the server. Any request would do, because every
 * request of the app renews an expired token.
 */
export async function getValidToken(): Promise<string> {
  const isCurrent = captureSession();
  const {token} = await session.tokens();
  if (!mayHaveExpired(token)) return token;
  await authApi.getUserDetails();
  // If the student has signed out meanwhile, the stored token may belong to the next student on this phone.
  return isCurrent() ? (await session.tokens()).token : token;
}
