import {callQueue} from '../basics/callQueue';
import {unawaited} from '../basics/unawaited';
import {webData} from '../platform/phone/webData';
import {keyValue} from '../platform/storage/keyValue';
import {vault, type VaultCredentials} from '../platform/storage/vault';
import {parseStored} from './parseStored';
import {tell} from './sessionChanges';

/** Several, because one person can sign in with the CPF and with several student accounts. */
const PASSWORD_LOGINS = 'loginsDaSenha';

interface Remembered extends VaultCredentials {
  logins: readonly string[];
}

const inOrder = callQueue();
/** In memory as well, in case the phone's encrypted storage can't be written. */
let current: VaultCredentials | undefined;
/** Those from before the running login attempt, for `restore` if the server refuses it. */
let before: Remembered | undefined;
let latestWrite: Promise<unknown> = Promise.resolve();

const read = async (): Promise<VaultCredentials> => current ?? (await vault.get());
const readOrNone = () => read().catch((): VaultCredentials => ({}));

async function readLogins(): Promise<string[]> {
  const stored = parseStored(await keyValue.get(PASSWORD_LOGINS).catch(() => null));
  return Array.isArray(stored) ? stored : [];
}

const writeLogins = (logins: readonly string[]) =>
  keyValue.set(PASSWORD_LOGINS, JSON.stringify(logins)).catch(() => undefined);

/** The whole app uses the new credentials at once, even before they are in the phone's storage. */
function write(change: () => Promise<VaultCredentials | undefined>): Promise<void> {
  const known = inOrder(async () => {
    const changed = await change();
    if (!changed) return undefined;
    current = {...(await readOrNone()), ...changed};
    tell(changed);
    return changed;
  });
  const written = unawaited(known.then(changed => changed && vault.set(changed)));
  latestWrite = written.catch(() => undefined);
  return written;
}

/** A CPF may be typed with or without dots and dash. */
const plain = (login: string) => login.replace(/[.-]/g, '');

/** The login screen may fill in the password only for login names with which the server has accepted it. */
export const credentials = {
  read: () => inOrder(read),
  write: (change: VaultCredentials) => write(async () => change),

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

  /** `logins` are all login names of the student, such as the registration number and the CPF. */
  async accept(logins: readonly string[]): Promise<void> {
    await inOrder(async () => {
      const known = before?.logins ?? (await readLogins());
      before = undefined;
      const accepted = logins.map(plain);
      const isSamePerson = accepted.some(login => known.includes(login));
      await writeLogins([...new Set([...(isSamePerson ? known : []), ...accepted])]);
    });
    await latestWrite;
  },

  /** For a login that was refused or abandoned. */
  restore: () =>
    write(async () => {
      if (!before) return undefined;
      const {username = '', password = '', logins} = before;
      before = undefined;
      await writeLogins(logins);
      return {username, password};
    }),

  passwordOf: (login: string): Promise<string | undefined> =>
    inOrder(async () => {
      const [{username = '', password}, logins] = [await readOrNone(), await readLogins()];
      return [login, username].every(name => logins.includes(plain(name))) ? password : undefined;
    }),
};
