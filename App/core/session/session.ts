import {unawaited} from '../basics/unawaited';
import {webData} from '../platform/phone/webData';
import {push} from '../platform/services/push';
import {keyValue} from '../platform/storage/keyValue';
import {credentials} from './credentials';
import {subscribe, tell, type TokenPair} from './sessionChanges';
import {ChavesLimpezaSessao} from './StorageKeys';

export type {TokenPair};

/** The session number and the token, as they were at the same moment. */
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
 * Stores the new tokens that a server has sent. If one of the two is missing, its stored value stays. With `isShown`
 * the listeners of `subscribe` get the new tokens.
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
 * `GlobalContextProvider` listens to these changes and gives the values to the screens.
 */
export const session = {
  /**
   * The number of the current session. It rises with each sign-in and sign-out, so that code waiting for an answer
   * can tell whether the answer still belongs to the same student: see `captureSession`.
   */
  number: () => sessionNumber,
  isCurrent: (number: number) => number === sessionNumber,

  /**
   * Ends the current session by raising the session number. Code that still waits for an answer can then tell that
   * the answer belongs to an earlier session. Called when a login starts or is abandoned, and at a sign-out.
   */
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
   * Signs the student out: raises the session number and empties the session's values in the phone's storage. The
   * number rises first, so that no late answer is stored afterwards.
   */
  signOut(): Promise<void> {
    session.raise();
    void session.closeLogin();
    webData.clear();
    push.logout();
    return session.clear();
  },

  /**
   * Makes the app sign in by itself with this login name at its next start. That also holds if the app is ended
   * before the running login is complete. `closeLogin` undoes it.
   */
  openLogin: (username: string): Promise<void> => unawaited(keyValue.set(OPEN_LOGIN, username)),

  /**
   * Makes the app show the login screen at its next start. Called when the login was refused or abandoned, and at a
   * sign-out. If the login was refused or abandoned, the login name and password from before it are stored again.
   */
  closeLogin(): Promise<void> {
    void credentials.restore();
    return unawaited(keyValue.set(OPEN_LOGIN, NO_LOGIN));
  },

  /** Empties the session's values in the phone's storage. Resolves when that has ended, even if it failed. */
  clear(): Promise<void> {
    tokenWrites += 1;
    return keyValue.multiSet(ChavesLimpezaSessao.map(key => [key, ''])).catch(() => undefined);
  },

  tokens: readTokens,

  /**
   * Gives the current session number together with the token. The storage serves its calls in order, so the right
   * token is read even if a sign-out empties the storage right after this call.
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

  /** Stores the tokens that the server has sent at the student's sign-in. */
  storeTokens(pair: Partial<TokenPair>): Promise<void> {
    mayRecreateToken = true;
    isServicePair = false;
    return keepTokens(pair, true);
  },

  /**
   * Stores the tokens of the account that the app uses for people who apply for a course. The screens don't get these
   * tokens, because no student is signed in.
   */
  storeServiceTokens(pair: Partial<TokenPair>): Promise<void> {
    isServicePair = true;
    return keepTokens(pair, false);
  },

  /**
   * Stores renewed tokens, whether they belong to the student or to the account for people who apply for a course.
   */
  storeRenewedTokens(pair: Partial<TokenPair>): Promise<void> {
    return keepTokens(pair, !isServicePair);
  },

  /**
   * Whether the app may sign in again with the stored login name and password when the token has expired. True only
   * while a student is signed in.
   */
  mayRecreateToken: () => mayRecreateToken,
  /**
   * Makes `mayRecreateToken` false. Called when the login screen opens or the server has refused the stored
   * credentials.
   */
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
  /** Runs `listener` when `refuse` is called. The listener is removed when the session number changes. */
  onRefusal(listener: () => void): void {
    tellRefusal = listener;
  },

  credentials: credentials.read,
  setCredentials: (username: string, password: string) => credentials.write({username, password}),
  setUsername: (username: string) => credentials.write({username}),
  setPassword: (password: string) => credentials.write({password}),
  /**
   * Stores the login name and the password with which the student is trying to sign in. If `closeLogin` is called
   * before the server has accepted them, the earlier credentials come back.
   */
  tryCredentials: credentials.attempt,
  acceptCredentials: credentials.accept,
  passwordOf: credentials.passwordOf,

  /**
   * Runs `listener` at once whenever tokens or credentials are stored, but not when they are emptied at the end of a
   * session.
   */
  subscribe,
};
