import {session, type TokenPair} from '../session/session';
import {endRefusedLogin, renewOnce, renewToken, type TokenAnswer} from './tokenRenewal';
import type {ApiResponse} from './types';

/** Without a limit, an endpoint that always answers 401 would be called for ever. */
const MAX_SENDINGS = 3;

/** After a 401 sends the request again with a newer token. Without one, the caller gets the first 401. */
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

async function nextToken(
  sessionNumber: number,
  carried: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<string | null> {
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
  // A login may have stored a new token during the renewal.
  return storedOr(() => renewed);
}

const isUserUnknown = ({data}: ApiResponse) =>
  (data as {errorCode?: unknown} | undefined)?.errorCode === 'USER_OR_PASSWORD_NOT_FOUND';
