import {unawaited} from '../basics/unawaited';
import {passwordChange} from '../session/passwordChange';
import type {TokenPair} from '../session/session';
import {session} from '../session/session';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import {loginNameOf} from '../texts/loginNameOf';
import {asRecord} from './bodies';
import {WAITED_FOR} from './deadline';
import {path, raw} from './path';
import {sendRequest} from './sendRequest';
import type {ApiResponse, CallConfig} from './types';
import {isPasswordRefused, wasRefused} from './wasRefused';

/**
 * How long a renewal may take, in milliseconds. The time is short, because all requests with the expired token wait
 * for the new one.
 */
export const RENEWAL_TIMEOUT = 10000;

export type TokenAnswer = ApiResponse<Partial<TokenPair>>;

/**
 * Resolves with the new token. Gives null if there is none: either the server has refused the login and the session
 * was cleared, or the renewal has failed and the session stays as it was.
 */
type Renewal = Promise<string | null>;

const running = new Map<number, {token: string; renewal: Renewal}>();

/**
 * Runs one renewal at a time for each session. A request that needs a new token while a renewal is running waits for
 * that renewal and uses its result.
 *
 * If the stored token has changed since that renewal began, the result may be outdated. `lookAgain` is then called
 * after the renewal and finds the right token.
 */
export function renewOnce(
  sessionNumber: number,
  token: string,
  renew: () => Renewal,
  lookAgain: () => Renewal,
): Renewal {
  const other = running.get(sessionNumber);
  if (other) return other.token === token ? other.renewal : other.renewal.then(lookAgain);
  const renewal = renew()
    .catch(() => null)
    .finally(() => running.delete(sessionNumber));
  running.set(sessionNumber, {token, renewal});
  return renewal;
}

/**
 * Gets a new token for a student who is signed in:
 *
 * 1. It asks the server to renew the stored token.
 * 2. If that fails, it signs in again with the stored login name and password.
 * 3. If the server refuses this login too, the session is cleared and the student signed out. After a timeout or a
 *    server error the session stays as it is.
 *
 * If no login name and password are stored, a refused renewal is enough to clear the session.
 */
export async function renewToken(
  sessionNumber: number,
  stored: TokenPair,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Renewal {
  /**
   * Runs `act` only if the session and its token are still the same. Otherwise a late result would overwrite a newer
   * login.
   */
  const ifUnchanged = <T>(act: () => T | Promise<T>) =>
    session.withTokens(({token}) =>
      session.isCurrent(sessionNumber) && token === stored.token ? act() : null,
    );

  const renewed = await askForRenewal(stored);
  if (hasToken(renewed)) return ifUnchanged(() => keep(renewed.data, session.storeRenewedTokens));

  const {username, password} = await session.credentials();
  if (!username || !password) return wasRefused(renewed) ? ifUnchanged(clear) : null;

  const created = await ifUnchanged(() =>
    session.mayRecreateToken() ? recriarToken(username, password) : null,
  );
  if (!created) return null;
  if (hasToken(created)) {
    return ifUnchanged(() => (session.mayRecreateToken() ? keep(created.data, session.storeTokens) : null));
  }
  if (!isPasswordRefused(created) || passwordChange.isRecent()) return null;
  return ifUnchanged(() => {
    session.refuse();
    return clear();
  });
}

/**
 * Clears the session after a server has answered that it doesn't know the student's login name or password. The
 * server also gets a request to renew the token, as after every other 401, but the answer to that request isn't used.
 */
export const endRefusedLogin = (
  sessionNumber: number,
  token: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<void> =>
  session.withTokens(stored => {
    if (!session.isCurrent(sessionNumber) || stored.token !== token || passwordChange.isRecent()) return;
    void unawaited(askForRenewal(stored));
    clear();
  });

type WithToken = TokenAnswer & {data: {token: string}};
const hasToken = (answer: TokenAnswer): answer is WithToken => answer.ok && Boolean(answer.data?.token);

function keep(pair: WithToken['data'], store: (pair: Partial<TokenPair>) => unknown): string {
  store(pair);
  return pair.token;
}

function clear(): null {
  void session.closeLogin();
  void session.clear();
  return null;
}

function recriarToken(username: string, password: string): Promise<TokenAnswer> {
  const loginName = loginNameOf(username);
  // A login name that is a registration number may have been stored without its dash, so the corrected name is
  // stored. The password isn't stored again, because the student may be changing it at this moment.
  if (loginName !== username) void session.setUsername(loginName);
  return requestToken(loginName, password, {timeout: RENEWAL_TIMEOUT});
}

/** Requests a token with a login name and password. A refusal doesn't clear the session. */
export const requestToken = (
  username: string,
  password: string,
  patience: Pick<CallConfig, 'timeout' | 'silence'> = WAITED_FOR,
): Promise<TokenAnswer> =>
  sendRequest({
    method: 'POST',
    baseURL: EnvironmentConfig.baseURL,
    address: path`${raw(ApiPrefixes.tokenBaseApi)}/create`,
    body: {username, password},
    ...patience,
  }).then(asRecord<Partial<TokenPair>>);
