/*
 * Serves the login: it checks the connection, asks for a token, and on success fills the slice and
 * the stored session. The caller gets a detailed rejection while the slice keeps a fixed, simpler
 * message. After each await the request must still be current, or it ends without telling or
 * storing anything.
 */
import type {TokenRequest} from '@/core/auth/AuthApi';
import {requestToken} from '@/core/http/tokenRenewal';
import {network} from '@/core/platform/phone/network';
import {session} from '@/core/session/session';
import {legacySlice, type Serving} from '../legacySlice';
import {getInternalServerErrorMessage, type LoginRejection} from './getInternalServerErrorMessage';

const NO_CONNECTION = 'Problema de conexão, por favor, verifique sua conexão com a internet';
const REFUSED =
  'Por favor, verifique o seu usuário e senha, caso o problema persista, entre em contato conosco através do suporte.';

/** A failure leaves the running session alone, because the token service may learn of a new password late. */
async function serveLogin(data: TokenRequest, serving: Serving): Promise<void> {
  const {isCurrent, succeed, fail, resolve, reject} = serving;
  const {username, password} = data;

  const isConnected = await network.isConnected();
  if (!isCurrent()) return;
  if (!isConnected) {
    reject({mensagem: 'CONNECTION_ERROR', prettier: `${NO_CONNECTION}.`} satisfies LoginRejection);
    fail({message: NO_CONNECTION});
    return;
  }

  const answer = await requestToken(username, password);
  // Without this check, a late answer would write its tokens into a session that has begun
  // meanwhile.
  if (!isCurrent()) return;
  if (answer.ok) {
    const {token, refreshToken} = answer.data ?? {};
    if (!token) throw new Error('Erro inesperado, por favor, tente novamente mais tarde.');
    // The order must match the keys of `result` below, because the values are assigned by
    // position.
    succeed(username, token, refreshToken);
    void session.setCredentials(username, password);
    void session.openLogin(username);
    void session.storeTokens({token, refreshToken});
    resolve();
    return;
  }

  // The caller's text comes from this record, not from the state, so it can be told before `fail`.
  reject(getInternalServerErrorMessage(answer));
  fail({message: REFUSED});
}

/**
 * These tokens are a copy: a new or failed login sets them to null here, while those in the
 * session storage stay.
 */
interface AuthState {
  fetching: boolean;
  error: {message: string} | null;
  username: string | null;
  token: string | null;
  refreshToken: string | null;
}

const INITIAL_STATE: AuthState = {
  fetching: false,
  error: null,
  username: null,
  token: null,
  refreshToken: null,
};

export const auth = legacySlice('auth', INITIAL_STATE, {
  login: {
    fetching: 'fetching',
    error: 'error',
    // The state has no field `data`, so the password is never stored in it.
    input: 'data',
    result: {username: 'username', token: 'token', refreshToken: 'refreshToken'},
    empty: null,
    serve: serveLogin,
  },
});
