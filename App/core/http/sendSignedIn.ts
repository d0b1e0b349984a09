import {session, type TokenPair} from '../session/session';
import {endRefusedLogin, renewOnce, renewToken, type TokenAnswer} from './tokenRenewal';
import type {ApiResponse} from './types';

/** Otherwise an endpoint that always refuses would keep renewing for ever. */
const MAX_SENDINGS = 3;

/**
 * Sends a request with the token that was stored when it was called, and answers an HTTP 401: with another token, the
 * stored one or a renewed one, the request goes out again. Without one the caller gets the first 401.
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

/** The token with which a refused request can go out again; null when there is none for it. */
async function nextToken(
  sessionNumber: number,
  carried: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<string | null> {
  /** A request of an older session gets nothing; else a newer token that is stored by now comes first. */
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
  // A login may have stored a pair of its own while the renewal ran.
  return storedOr(() => renewed);
}

const isUserUnknown = ({data}: ApiResponse) =>
  (data as {errorCode?: unknown} | undefined)?.errorCode === 'USER_OR_PASSWORD_NOT_FOUND';
