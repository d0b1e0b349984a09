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

/** Short, because all requests with the expired token wait for the new one. */
export const RENEWAL = {silence: 10_000} as const;

export type TokenAnswer = ApiResponse<Partial<TokenPair>>;

/** Null if there is no new token. */
type Renewal = Promise<string | null>;

const running = new Map<number, {token: string; renewal: Renewal}>();

/** If the stored token has changed since the running renewal began, `lookAgain` finds the right one. */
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
 * 1. Asks the server to renew the stored token.
 * 2. If that fails and `mayRecreateToken` allows it, signs in again with the stored login name and password.
 * 3. If the server refuses this login, clears the session. After a timeout, a server error or a recent change
 *    of password it stays.
 *
 * Without a stored login name and password, a refused renewal is enough to clear the session.
 */
export async function renewToken(
  sessionNumber: number,
  stored: TokenPair,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Renewal {
  /** A late result would otherwise overwrite a newer login. */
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

export const endRefusedLogin = (
  sessionNumber: number,
  token: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<void> =>
  session.withTokens(stored => {
    if (!session.isCurrent(sessionNumber) || stored.token !== token || passwordChange.isRecent()) return;
    // A new token is requested, as after other 401s, but not used.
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
  // Not the password, because the student may be changing it at this moment.
  if (loginName !== username) void session.setUsername(loginName);
  return requestToken(loginName, password, RENEWAL);
}

/** A refusal doesn't clear the session. */
export const requestToken = (
  username: string,
  password: string,
  patience: Pick<CallConfig, 'silence'> = WAITED_FOR,
): Promise<TokenAnswer> =>
  sendRequest({
    method: 'POST',
    baseURL: EnvironmentConfig.baseURL,
    address: path`${raw(ApiPrefixes.tokenBaseApi)}/create`,
    body: {username, password},
    ...patience,
  }).then(asRecord<Partial<TokenPair>>);
