import {session, type TokenPair} from '../session/session';
import {endRefusedLogin, renewOnce, renewToken, type TokenAnswer} from './tokenRenewal';
import type {ApiResponse} from './types';

/**
 * How many times one request is sent at most. Without a limit, an endpoint that always answers 401 would be called
 * for ever.
 */
const MAX_SENDINGS = 3;

/**
 * Sends a request with the student's token. If the server answers 401, the token has probably expired: the request is
 * then sent again with a newer stored token or a renewed one. If there is no such token, the caller gets the first
 * 401.
 *
 * `sentBy` is the session in whose name the request is sent. `needed` matters only after a 401: if it gives false,
 * nobody needs the answer any more, and the token isn't renewed.
 */
export async function sendSignedIn(
  send: (token: string) => Promise<ApiResponse>,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
  sentBy = session.snapshot(),
  needed = Promise.resolve(true),
): Promise<ApiResponse> {
  const sessionNumber = sentBy.number;
  let carried = await sentBy.token;
  const first = await send(carried);
  if (first.status === 401 && !(await needed)) return first;

  let answer = first;
  for (let sendings = 1; answer.status === 401 && sendings < MAX_SENDINGS; sendings += 1) {
    if (isUserUnknown(answer)) {
      await endRefusedLogin(sessionNumber, carried, askForRenewal).catch(() => undefined);
      return first;
    }
    const token = await nextToken(sessionNumber, carried, askForRenewal).catch(() => null);
    if (!token) return first;
    answer = await send(token);
    carried = token;
  }
  return answer.status === 401 ? first : answer;
}

/** The token with which a refused request can be sent again, or null if there is none. */
async function nextToken(
  sessionNumber: number,
  carried: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<string | null> {
  /**
   * Gives the stored token if it is newer than the refused one. If it is the same, calls `otherwise` and gives its
   * result. Gives null if the request belongs to an earlier session.
   */
  const storedOr = (otherwise: (stored: TokenPair) => string | null | Promise<string | null>) =>
    session.withTokens(stored => {
      if (!session.isCurrent(sessionNumber)) return null;
      return stored.token.trim() && stored.token !== carried ? stored.token : otherwise(stored);
    });

  const renewed = await storedOr(stored =>
    renewOnce(
      sessionNumber,
      stored.token,
      () => renewToken(sessionNumber, stored, askForRenewal),
      () => nextToken(sessionNumber, carried, askForRenewal),
    ),
  );
  // Reads the stored token again, because a login may have stored a new one during the renewal.
  return storedOr(() => renewed);
}

const isUserUnknown = ({data}: ApiResponse) =>
  (data as {errorCode?: unknown} | undefined)?.errorCode === 'USER_OR_PASSWORD_NOT_FOUND';
