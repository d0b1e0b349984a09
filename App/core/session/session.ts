import {push} from '../platform/services/push';
import {webData} from '../platform/phone/webData';
import {keyValue} from '../platform/storage/keyValue';
import {credentials} from './credentials';
import {subscribe, tell, type TokenPair} from './sessionChanges';
import {ChavesLimpezaSessao} from './StorageKeys';
import {unawaited} from './unawaited';

export type {TokenPair};

/** A session with its token as they were at one moment. */
export interface SessionSnapshot {
  number: number;
  token: Promise<string>;
}

/** The login name of the latest login, or a dash once that is refused, signed out or left. */
export const LOGIN_ABERTO = 'loginAberto';
const NENHUM_LOGIN = '-';

const raised = new Set<() => void>();
let sessionNumber = 0;
let tokenWrites = 0;
let mayRecreateToken = false;
let tellRefusal: (() => void) | undefined;
let isServicePair = false;

/** Keeps what the answer to a token request holds of the two. */
function keepTokens({token, refreshToken}: Partial<TokenPair>, isShown: boolean): Promise<void> {
  const pair = {...(token && {token}), ...(refreshToken && {refreshToken})};
  tokenWrites += 1;
  if (isShown) tell(pair);
  return unawaited(keyValue.multiSet(Object.entries(pair)));
}

async function readTokens(): Promise<TokenPair> {
  const [[, token], [, refreshToken]] = await keyValue.multiGet(['token', 'refreshToken']);
  return {token: token ?? '', refreshToken: refreshToken ?? ''};
}

/**
 * The one owner of the tokens, the credentials, the session clear and the session number. The login-session
 * context follows it.
 */
export const session = {
  /** Code that waits for an answer keeps this number and drops the answer when it is no longer current. */
  number: () => sessionNumber,
  isCurrent: (number: number) => number === sessionNumber,

  /** A login starts, or the user leaves the login. Gives the new number. */
  raise(): number {
    mayRecreateToken = false;
    tellRefusal = undefined;
    sessionNumber += 1;
    raised.forEach(listener => listener());
    return sessionNumber;
  },

  /** Hears of each new number, at once: what a module keeps of one student must not outlive it. */
  onRaise(listener: () => void): void {
    raised.add(listener);
  },

  /** Ends the session: the number rises in one step with the clear. */
  signOut(): Promise<void> {
    session.raise();
    void session.closeLogin();
    webData.clear();
    push.logout();
    return session.clear();
  },

  /** From now on the next start of the app signs in by itself, however this login ends, unless it is refused. */
  openLogin: (username: string): Promise<void> => unawaited(keyValue.set(LOGIN_ABERTO, username)),

  /** The login was refused, signed out or left: the next start of the app asks for it again. */
  closeLogin(): Promise<void> {
    void credentials.restore();
    return unawaited(keyValue.set(LOGIN_ABERTO, NENHUM_LOGIN));
  },

  /** Writes "" over the session keys. Ends when the write has ended, failed or not. */
  clear(): Promise<void> {
    tokenWrites += 1;
    return keyValue.multiSet(ChavesLimpezaSessao.map(key => [key, ''])).catch(() => undefined);
  },

  tokens: readTokens,

  /** Storage answers in the order of the calls: a clear that follows doesn't reach this token. */
  snapshot: (): SessionSnapshot => ({
    number: sessionNumber,
    token: unawaited(readTokens().then(({token}) => token)),
  }),

  /** Calls `act` with the stored tokens; none of them is written between the look and the act. */
  async withTokens<T>(act: (stored: TokenPair) => T | Promise<T>): Promise<T> {
    for (;;) {
      const writesBefore = tokenWrites;
      const stored = await readTokens();
      if (writesBefore === tokenWrites) return act(stored);
    }
  },

  /** Keeps the pair that a sign-in of the student has given. */
  storeTokens(pair: Partial<TokenPair>): Promise<void> {
    mayRecreateToken = true;
    isServicePair = false;
    return keepTokens(pair, true);
  },

  /** Keeps the pair of the recruitment service account, which the context never shows. */
  storeServiceTokens(pair: Partial<TokenPair>): Promise<void> {
    isServicePair = true;
    return keepTokens(pair, false);
  },

  /** Puts a renewed pair in the place of the stored one, whosever that is. */
  storeRenewedTokens(pair: Partial<TokenPair>): Promise<void> {
    return keepTokens(pair, !isServicePair);
  },

  /** A token is re-created from the stored credentials only while a student is signed in. */
  mayRecreateToken: () => mayRecreateToken,
  /** The login screen has opened, or the stored credentials were refused. */
  forbidRecreation(): void {
    mayRecreateToken = false;
  },
  /** The server has refused the stored credentials of the student who is signed in. */
  refuse(): void {
    session.forbidRecreation();
    tellRefusal?.();
  },
  /** Hears of that, until the number rises. */
  onRefusal(listener: () => void): void {
    tellRefusal = listener;
  },

  credenciais: credentials.read,
  setCredenciais: (username: string, password: string) => credentials.write({username, password}),
  setUsername: (username: string) => credentials.write({username}),
  setSenha: (password: string) => credentials.write({password}),
  /** The credentials of a login that begins. Those before it come back when it is closed without being accepted. */
  tentarCredenciais: credentials.attempt,
  aceitarCredenciais: credentials.accept,
  senhaDe: credentials.passwordOf,

  /** Hears of each stored pair and of changed credentials, at once. Blanked keys are not told. */
  subscribe,
};
