import {webData} from '../platform/phone/webData';
import {push} from '../platform/services/push';
import {keyValue} from '../platform/storage/keyValue';
import {credentials} from './credentials';
import {subscribe, tell, type TokenPair} from './sessionChanges';
import {ChavesLimpezaSessao} from './StorageKeys';
import {unawaited} from './unawaited';

export type {TokenPair};

/** The session number and the token at one moment. */
export interface SessionSnapshot {
  number: number;
  token: Promise<string>;
}

/**
 * The storage key that tells whether the app signs in by itself at its next start. It holds the login name of the
 * latest login, or a dash if that login was refused or abandoned, or the student has signed out.
 */
export const OPEN_LOGIN = 'loginAberto';
const NO_LOGIN = '-';

const raised = new Set<() => void>();
let sessionNumber = 0;
let tokenWrites = 0;
let mayRecreateToken = false;
let tellRefusal: (() => void) | undefined;
let isServicePair = false;

/**
 * Stores the new tokens of an answer. A token that the answer lacks keeps its stored value. With `isShown` the
 * listeners of `subscribe` hear of them.
 */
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
 * Owns the tokens, the stored credentials and the session number. All changes to them go through this object.
 * `GlobalContextProvider` listens to it and gives the values to the screens.
 */
export const session = {
  /**
   * The number of the current session. It rises with each sign-in and sign-out, so that code waiting for an answer
   * can tell whether the answer still belongs to the same student: see `captureSession`.
   */
  number: () => sessionNumber,
  isCurrent: (number: number) => number === sessionNumber,

  /** Starts a new session number. Called when a login starts or is abandoned, and at a sign-out. */
  raise(): number {
    mayRecreateToken = false;
    tellRefusal = undefined;
    sessionNumber += 1;
    raised.forEach(listener => listener());
    return sessionNumber;
  },

  /**
   * Runs `listener` at once whenever the session number changes. Modules use it to discard data of the previous
   * student.
   */
  onRaise(listener: () => void): void {
    raised.add(listener);
  },

  /**
   * Signs the student out: raises the session number and empties the stored session keys. The number rises first, so
   * that no late answer writes to storage afterwards.
   */
  signOut(): Promise<void> {
    session.raise();
    void session.closeLogin();
    webData.clear();
    push.logout();
    return session.clear();
  },

  /**
   * Makes the next start of the app sign in by itself with this login name, even if the running login is interrupted.
   * `closeLogin` undoes that.
   */
  openLogin: (username: string): Promise<void> => unawaited(keyValue.set(OPEN_LOGIN, username)),

  /**
   * Makes the next start of the app show the login screen. Called when the login was refused or abandoned, and at a
   * sign-out.
   */
  closeLogin(): Promise<void> {
    void credentials.restore();
    return unawaited(keyValue.set(OPEN_LOGIN, NO_LOGIN));
  },

  /** Empties the stored session keys. Resolves when that has ended, even if it failed. */
  clear(): Promise<void> {
    tokenWrites += 1;
    return keyValue.multiSet(ChavesLimpezaSessao.map(key => [key, ''])).catch(() => undefined);
  },

  tokens: readTokens,

  /**
   * The current session number together with the token. The storage works through its calls in order, so the token is
   * still read if the session keys are emptied right after this call.
   */
  snapshot: (): SessionSnapshot => ({
    number: sessionNumber,
    token: unawaited(readTokens().then(({token}) => token)),
  }),

  /**
   * Calls `act` with the stored tokens. If new tokens are stored while the old ones are being read, it reads again,
   * so `act` always gets the latest pair.
   */
  async withTokens<T>(act: (stored: TokenPair) => T | Promise<T>): Promise<T> {
    for (;;) {
      const writesBefore = tokenWrites;
      const stored = await readTokens();
      if (writesBefore === tokenWrites) return act(stored);
    }
  },

  /** Stores the tokens that the student's sign-in has given. */
  storeTokens(pair: Partial<TokenPair>): Promise<void> {
    mayRecreateToken = true;
    isServicePair = false;
    return keepTokens(pair, true);
  },

  /**
   * Stores the tokens of the service account with which the app sends applications for a course. They aren't given to
   * the screens, because no student is signed in.
   */
  storeServiceTokens(pair: Partial<TokenPair>): Promise<void> {
    isServicePair = true;
    return keepTokens(pair, false);
  },

  /** Stores renewed tokens, whether they belong to the student or to the service account. */
  storeRenewedTokens(pair: Partial<TokenPair>): Promise<void> {
    return keepTokens(pair, !isServicePair);
  },

  /**
   * Whether the app may fetch a new token with the stored credentials when the old one has expired. Only while a
   * student is signed in.
   */
  mayRecreateToken: () => mayRecreateToken,
  /** Called when the login screen opens or the server has refused the stored credentials. */
  forbidRecreation(): void {
    mayRecreateToken = false;
  },
  /**
   * Called when the server has refused the stored credentials of the student who is signed in, for instance after a
   * change of password on another device.
   */
  refuse(): void {
    session.forbidRecreation();
    tellRefusal?.();
  },
  /** Runs `listener` when `refuse` is called. The listener is dropped when the session number changes. */
  onRefusal(listener: () => void): void {
    tellRefusal = listener;
  },

  credentials: credentials.read,
  setCredentials: (username: string, password: string) => credentials.write({username, password}),
  setUsername: (username: string) => credentials.write({username}),
  setPassword: (password: string) => credentials.write({password}),
  /**
   * Stores the credentials of a login that begins now. If the login is closed before the server has accepted it, the
   * earlier credentials come back.
   */
  tryCredentials: credentials.attempt,
  acceptCredentials: credentials.accept,
  passwordOf: credentials.passwordOf,

  /**
   * Runs `listener` at once whenever tokens or credentials are stored. It isn't told when the session keys are
   * emptied.
   */
  subscribe,
};
