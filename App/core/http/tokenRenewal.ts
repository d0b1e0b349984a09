import type {TokenPair} from '../session/session';
import {session} from '../session/session';
import {trocaDeSenha} from '../session/trocaDeSenha';
import {unawaited} from '../session/unawaited';
import {ApiPrefixes} from '../settings/ApiPrefixes';
import {EnvironmentConfig} from '../settings/EnvironmentConfig';
import {nomeDeLogin} from '../texts/nomeDeLogin';
import {asRecord} from './bodies';
import {WAITED_FOR} from './deadline';
import {path, raw} from './path';
import {sendRequest} from './sendRequest';
import type {ApiResponse, CallConfig} from './types';
import {isPasswordRefused, wasRefused} from './wasRefused';

/** Other requests wait for a renewal, also those of healthy back ends. */
export const RENEWAL_TIMEOUT = 10000;

export type TokenAnswer = ApiResponse<Partial<TokenPair>>;

/** The new token. null: the login was refused and its session cleared, or nothing has changed. */
type Renewal = Promise<string | null>;

const running = new Map<number, {token: string; renewal: Renewal}>();

/**
 * Each session number has one renewal at a time; whoever needs one meanwhile takes over its result. Where it was for
 * a token that has been replaced since, its result says nothing about the new one: `lookAgain` is called after it.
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
 * Renews the stored pair, or else creates a token from the stored credentials. Only a refusal clears the session:
 * after no answer, or one that says nothing about the login, storage stays as it was.
 */
export async function renewToken(
  sessionNumber: number,
  stored: TokenPair,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Renewal {
  /** Nothing is stored, cleared or sent once the session is another one or its tokens have changed. */
  const ifUnchanged = <T>(act: () => T | Promise<T>) =>
    session.withTokens(({token}) =>
      session.isCurrent(sessionNumber) && token === stored.token ? act() : null,
    );

  const renewed = await askForRenewal(stored);
  if (hasToken(renewed)) return ifUnchanged(() => keep(renewed.data, session.storeRenewedTokens));

  const {username, password} = await session.credenciais();
  if (!username || !password) return wasRefused(renewed) ? ifUnchanged(clear) : null;

  const created = await ifUnchanged(() =>
    session.mayRecreateToken() ? recriarToken(username, password) : null,
  );
  if (!created) return null;
  if (hasToken(created)) {
    return ifUnchanged(() => (session.mayRecreateToken() ? keep(created.data, session.storeTokens) : null));
  }
  if (!isPasswordRefused(created) || trocaDeSenha.isRecente()) return null;
  return ifUnchanged(() => {
    session.refuse();
    return clear();
  });
}

/**
 * A request was refused for its own login name or password. No renewal can help it: one is sent all the same, and
 * nobody waits for it.
 */
export const endRefusedLogin = (
  sessionNumber: number,
  token: string,
  askForRenewal: (stored: TokenPair) => Promise<TokenAnswer>,
): Promise<void> =>
  session.withTokens(stored => {
    if (!session.isCurrent(sessionNumber) || stored.token !== token || trocaDeSenha.isRecente()) return;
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
  const loginName = nomeDeLogin(username);
  // The password stays out of this write: it may be changing right now.
  if (loginName !== username) void session.setUsername(loginName);
  return pedirToken(loginName, password, {timeout: RENEWAL_TIMEOUT});
}

/** Asks the main gateway for a token, whatever back end needs it. A refusal costs nobody the session. */
export const pedirToken = (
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
