/*
 * Holds the credentials in IndexedDB, sealed with AES-GCM. `open` surrounds each read or write: it
 * connects, fetches or creates the key, runs the task and disconnects. `get` and `set` are
 * recorded at once and then wait in one queue, where `set` merges its fields into what it reads
 * back.
 */
import {callQueue} from './callQueue';
import {norvelPort, record} from './norvelPort';
import type {VaultCredentials} from './vault';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const STORE = 'vault';
const inOrder = callQueue();

/**
 * Turns the two events of a request into a promise, so that requests can be awaited one after the
 * other.
 */
const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/**
 * The caller owns the connection and must call `close`, as `open` does in its `finally`.
 */
async function store() {
  const opening = indexedDB.open('norvel', 1);
  // Creates the store only along with the database; later openings at version 1 skip this.
  opening.onupgradeneeded = () => void opening.result.createObjectStore(STORE);
  const database = await settled(opening);
  // A transaction covers one request only, so a read and the write after it aren't atomic across
  // tabs.
  const run = <T>(mode: IDBTransactionMode, request: (entries: IDBObjectStore) => IDBRequest<T>) =>
    settled(request(database.transaction(STORE, mode).objectStore(STORE)));
  return {
    read: <T>(name: string) => run<T | undefined>('readonly', entries => entries.get(name)),
    write: (name: string, value: unknown) => run('readwrite', entries => entries.put(value, name)),
    // Fails on an existing name, which is how `open` notices that another tab has stored its key
    // first.
    add: (name: string, value: unknown) => run('readwrite', entries => entries.add(value, name)),
    close: () => database.close(),
  };
}

/** Gives `task` the entries and the key, which the page can use but nobody can read out. */
async function open<T>(task: (entries: Awaited<ReturnType<typeof store>>, key: CryptoKey) => Promise<T>) {
  const entries = await store();
  try {
    let key = await entries.read<CryptoKey>('key');
    if (!key) {
      const fresh = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, [
        'encrypt',
        'decrypt',
      ]);
      // Another tab may have been quicker: the first key stays.
      key = await entries.add('key', fresh).then(
        () => fresh,
        () => entries.read<CryptoKey>('key'),
      );
    }
    // Still empty if `add` failed for another reason than an existing key.
    if (!key) throw new Error('The browser keeps no key');
    // Awaited here so that the connection closes after the task and not during it.
    return await task(entries, key);
  } finally {
    entries.close();
  }
}

async function read(): Promise<VaultCredentials> {
  return open(async (entries, key) => {
    const sealed = await entries.read<Sealed>('credentials');
    // The key exists by now even if no credentials were ever stored, because `open` makes it
    // before the task runs.
    if (!sealed) return norvelPort.values.credentials ?? {};
    const plain = await crypto.subtle.decrypt({name: 'AES-GCM', iv: sealed.iv}, key, sealed.data);
    return JSON.parse(new TextDecoder().decode(plain));
  });
}

async function write(credentials: VaultCredentials) {
  await open(async (entries, key) => {
    // A new iv for each write, since AES-GCM must not repeat one under the same key. `read` needs
    // it again, so it is stored with the data.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(JSON.stringify(credentials));
    await entries.write('credentials', {
      iv,
      data: await crypto.subtle.encrypt({name: 'AES-GCM', iv}, key, plain),
    });
  });
}

export const vault = {
  get(): Promise<VaultCredentials> {
    record('vault', 'get');
    return inOrder(read);
  },
  set(credentials: VaultCredentials): Promise<void> {
    // The names come from the unfiltered argument, so a field given as undefined is recorded
    // although it changes nothing.
    record('vault', 'set', ...Object.keys(credentials));
    const given = Object.fromEntries(Object.entries(credentials).filter(([, value]) => value !== undefined));
    // With a stored username 'a' and password 'b', setting only the password 'c' writes 'a' and
    // 'c'. Both steps share one turn, so no other `set` of this page comes between them.
    return inOrder(async () => write({...(await read()), ...given}));
  },
};
