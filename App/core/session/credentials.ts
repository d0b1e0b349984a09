import {callQueue} from '../basics/callQueue';
import {unawaited} from '../basics/unawaited';
import {webData} from '../platform/phone/webData';
import {keyValue} from '../platform/storage/keyValue';
import {vault, type VaultCredentials} from '../platform/storage/vault';
import {parseStored} from './parseStored';
import {tell} from './sessionChanges';

/**
 * The storage key for the login names with which the student can use the stored password. There may be several,
 * because one person can sign in with the CPF and with several student accounts.
 */
const PASSWORD_LOGINS = 'loginsDaSenha';

interface Remembered extends VaultCredentials {
  logins: readonly string[];
}

const inOrder = callQueue();
/**
 * The current login name and password. Kept in memory as well, so that they are also known if the phone's encrypted
 * storage can't be written.
 */
let current: VaultCredentials | undefined;
/**
 * The credentials stored before the running login attempt. `restore` brings them back if the server refuses the new
 * ones. Undefined if no attempt is running.
 */
let before: Remembered | undefined;
/** The latest write to the phone's encrypted storage, so that `accept` can wait for its end. */
let stored: Promise<unknown> = Promise.resolve();

const read = async (): Promise<VaultCredentials> => current ?? (await vault.get());
const readOrNone = () => read().catch((): VaultCredentials => ({}));

async function readLogins(): Promise<string[]> {
  const stored = parseStored(await keyValue.get(PASSWORD_LOGINS).catch(() => null));
  return Array.isArray(stored) ? stored : [];
}

const writeLogins = (logins: readonly string[]) =>
  keyValue.set(PASSWORD_LOGINS, JSON.stringify(logins)).catch(() => undefined);

/**
 * Changes the credentials to what `change` returns, or leaves them if it returns undefined. The whole app uses the
 * new credentials at once, even before they are written to the phone's storage.
 */
function write(change: () => Promise<VaultCredentials | undefined>): Promise<void> {
  const known = inOrder(async () => {
    const changed = await change();
    if (!changed) return undefined;
    current = {...(await readOrNone()), ...changed};
    tell(changed);
    return changed;
  });
  const written = unawaited(known.then(changed => changed && vault.set(changed)));
  stored = written.catch(() => undefined);
  return written;
}

/** Removes dots and dashes, because a CPF may be typed with or without them. */
const plain = (login: string) => login.replace(/[.-]/g, '');

/**
 * The student's stored login name and password. It also remembers for which login names the server has accepted the
 * password, because the login screen may fill it in for those only.
 */
export const credentials = {
  read: () => inOrder(read),
  write: (change: VaultCredentials) => write(async () => change),

  /**
   * Stores the login name and the password with which the student is trying to sign in. The credentials from before
   * are kept until the server has answered, so that `restore` can bring them back.
   */
  attempt: (username: string, password: string) =>
    write(async () => {
      const old = await readOrNone();
      if (old.username !== username) webData.clear();
      if (old.username !== username || old.password !== password) {
        const logins = await readLogins();
        before ??= {...old, logins};
        const isAccepted = old.password === password && logins.includes(plain(username));
        if (!isAccepted) await writeLogins([]);
      }
      return {username, password};
    }),

  /**
   * Call this when the server has accepted the login. `logins` are all login names of the student, such as the
   * registration number and the CPF. The login screen may then fill in the password for each of them. Resolves when
   * the credentials are in the phone's storage.
   */
  async accept(logins: readonly string[]): Promise<void> {
    await inOrder(async () => {
      const known = before?.logins ?? (await readLogins());
      before = undefined;
      const accepted = logins.map(plain);
      const isSamePerson = accepted.some(login => known.includes(login));
      await writeLogins([...new Set([...(isSamePerson ? known : []), ...accepted])]);
    });
    await stored;
  },

  /** Brings back the credentials from before the login attempt. Call this when the login was refused or abandoned. */
  restore: () =>
    write(async () => {
      if (!before) return undefined;
      const {username = '', password = '', logins} = before;
      before = undefined;
      await writeLogins(logins);
      return {username, password};
    }),

  /** Gives the stored password if the server has accepted it for this login name, otherwise undefined. */
  passwordOf: (login: string): Promise<string | undefined> =>
    inOrder(async () => {
      const [{username = '', password}, logins] = [await readOrNone(), await readLogins()];
      return [login, username].every(name => logins.includes(plain(name))) ? password : undefined;
    }),
};
