import {webData} from '../platform/phone/webData';
import {callQueue} from '../platform/services/callQueue';
import {keyValue} from '../platform/storage/keyValue';
import {vault, type VaultCredentials} from '../platform/storage/vault';
import {parseStored} from './parseStored';
import {tell} from './sessionChanges';
import {unawaited} from './unawaited';

/** The login names that the remembered password was accepted for: a person's CPF and accounts. */
const LOGINS_DA_SENHA = 'loginsDaSenha';

interface Remembered extends VaultCredentials {
  logins: readonly string[];
}

const inOrder = callQueue();
/** The pair of this run of the app: it holds also where the phone's store can't be written. */
let current: VaultCredentials | undefined;
/** What was remembered before a login that has been neither accepted nor refused yet. */
let before: Remembered | undefined;
/** The latest write to the phone's store. */
let stored: Promise<unknown> = Promise.resolve();

const read = async (): Promise<VaultCredentials> => current ?? (await vault.get());
const readOrNone = () => read().catch((): VaultCredentials => ({}));

async function readLogins(): Promise<string[]> {
  const stored = parseStored(await keyValue.get(LOGINS_DA_SENHA).catch(() => null));
  return Array.isArray(stored) ? stored : [];
}

const writeLogins = (logins: readonly string[]) =>
  keyValue.set(LOGINS_DA_SENHA, JSON.stringify(logins)).catch(() => undefined);

/** Stores what `change` gives, if anything. Everybody knows it before that has ended. */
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

/** Login names come with and without their dots and dashes. */
const plain = (login: string) => login.replace(/[.-]/g, '');

/** The student's login name and password, and whom the login screen may fill them in for. */
export const credentials = {
  read: () => inOrder(read),
  write: (change: VaultCredentials) => write(async () => change),

  /** A login begins with this pair. */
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

  /** The login was accepted, and its password counts for all of these login names. Ends when the phone keeps it. */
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

  /** The login was refused or left: what was remembered before it is back. */
  restore: () =>
    write(async () => {
      if (!before) return undefined;
      const {username = '', password = '', logins} = before;
      before = undefined;
      await writeLogins(logins);
      return {username, password};
    }),

  /** The remembered password, for those login names only that it was accepted for. */
  passwordOf: (login: string): Promise<string | undefined> =>
    inOrder(async () => {
      const [{username = '', password}, logins] = [await readOrNone(), await readLogins()];
      return [login, username].every(name => logins.includes(plain(name))) ? password : undefined;
    }),
};
