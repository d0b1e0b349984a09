import {unawaited} from '../basics/unawaited';
import {webData} from '../platform/phone/webData';
import {push} from '../platform/services/push';
import {keyValue} from '../platform/storage/keyValue';
import {credentials} from './credentials';
import {forgetDraftsAboutOthers} from './draftOf';
import {subscribe, tell, type TokenPair} from './sessionChanges';
import {ChavesLimpezaSessao} from './StorageKeys';

export type {TokenPair};

export interface SessionSnapshot {
  number: number;
  token: Promise<string>;
}

/** Under this key stands the login name with which the app signs in by itself at its next start, or a dash. */
export const OPEN_LOGIN = 'loginAberto';
const NO_LOGIN = '-';

const raised = new Set<() => void>();
let sessionNumber = 0;
let tokenWrites = 0;
let mayRecreateToken = false;
let tellRefusal: (() => void) | undefined;
let isServicePair = false;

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

/** Nothing else changes the stored tokens and credentials or the session number. */
export const session = {
  number: () => sessionNumber,
  isCurrent: (number: number) => number === sessionNumber,

  /** Tells code that still waits for an answer that the answer belongs to an earlier session. */
  raise(): number {
    mayRecreateToken = false;
    tellRefusal = undefined;
    sessionNumber += 1;
    raised.forEach(listener => listener());
    return sessionNumber;
  },

  /** For discarding what a module remembers of the previous student. */
  onRaise(listener: () => void): void {
    raised.add(listener);
  },

  signOut(): Promise<void> {
    // First, so that no late answer is stored afterwards.
    session.raise();
    void session.closeLogin();
    forgetDraftsAboutOthers();
    webData.clear();
    push.logout();
    return session.clear();
  },

  /** Makes the app sign in by itself at its next start, even if it ends before this login is complete. */
  openLogin: (username: string): Promise<void> => unawaited(keyValue.set(OPEN_LOGIN, username)),

  /** Makes the app show the login screen at its next start. */
  closeLogin(): Promise<void> {
    void credentials.restore();
    return unawaited(keyValue.set(OPEN_LOGIN, NO_LOGIN));
  },

  /** Empties only what the phone has stored of the session. */
  clear(): Promise<void> {
    tokenWrites += 1;
    return keyValue.multiSet(ChavesLimpezaSessao.map(key => [key, ''])).catch(() => undefined);
  },

  tokens: readTokens,

  /** The storage serves its calls in order, so a sign-out after this call can't empty the token first. */
  snapshot: (): SessionSnapshot => ({
    number: sessionNumber,
    token: unawaited(readTokens().then(({token}) => token)),
  }),

  /** Reads again if new tokens are stored meanwhile, so that `act` gets the latest pair. */
  async withTokens<T>(act: (stored: TokenPair) => T | Promise<T>): Promise<T> {
    for (;;) {
      const writesBefore = tokenWrites;
      const stored = await readTokens();
      if (writesBefore === tokenWrites) return act(stored);
    }
  },

  /** Also allows the silent new sign-in when the token has expired. */
  storeTokens(pair: Partial<TokenPair>): Promise<void> {
    mayRecreateToken = true;
    isServicePair = false;
    return keepTokens(pair, true);
  },

  /** For the account behind people who apply for a course. The screens don't get its tokens. */
  storeServiceTokens(pair: Partial<TokenPair>): Promise<void> {
    isServicePair = true;
    return keepTokens(pair, false);
  },

  /** Unlike `storeTokens`, doesn't allow the silent new sign-in. */
  storeRenewedTokens(pair: Partial<TokenPair>): Promise<void> {
    return keepTokens(pair, !isServicePair);
  },

  /** Whether the app may sign in again with the stored credentials when the token has expired. */
  mayRecreateToken: () => mayRecreateToken,
  forbidRecreation(): void {
    mayRecreateToken = false;
  },
  /** For a refusal of the stored credentials, such as after a change of password on another device. */
  refuse(): void {
    session.forbidRecreation();
    tellRefusal?.();
  },
  /** The listener is removed when the session number changes. */
  onRefusal(listener: () => void): void {
    tellRefusal = listener;
  },

  credentials: credentials.read,
  setCredentials: (username: string, password: string) => credentials.write({username, password}),
  setUsername: (username: string) => credentials.write({username}),
  setPassword: (password: string) => credentials.write({password}),
  /** If `closeLogin` is called before the server has accepted them, the earlier credentials come back. */
  tryCredentials: credentials.attempt,
  acceptCredentials: credentials.accept,
  passwordOf: credentials.passwordOf,

  /** Doesn't tell when tokens are emptied at the end of a session. */
  subscribe,
};
