/*
 * Keeps the credentials in IndexedDB, encrypted with AES-GCM under a key stored beside them. `get`
 * and `set` take turns in one queue, and each read or write opens the database, works through
 * `Entries` and closes it again. `set` lays the new fields over the stored ones and encrypts the
 * whole again.
 */
import {callQueue} from '../../basics/callQueue';
import {norvelPort, record} from '../norvelPort';
import type {VaultCredentials} from './vault';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

interface Entries {
  read: <T>(name: string) => Promise<T | undefined>;
  write: (name: string, value: unknown) => Promise<unknown>;
  add: (name: string, value: unknown) => Promise<unknown>;
}

const STORE = 'vault';
const inOrder = callQueue();

/**
 * The handlers are attached in time, because a request reports its result only after the current
 * code has returned.
 */
const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function open<T>(task: (entries: Entries) => Promise<T>): Promise<T> {
  const opening = indexedDB.open('norvel', 1);
  // Runs when the database is first created. The store has no key path, so `put` and `add` must be
  // given the name separately.
  opening.onupgradeneeded = () => void opening.result.createObjectStore(STORE);
  const database = await settled(opening);
  // Each request has its own transaction, so another tab can write between two of them.
  const run = <R>(mode: IDBTransactionMode, request: (entries: IDBObjectStore) => IDBRequest<R>) =>
    settled(request(database.transaction(STORE, mode).objectStore(STORE)));
  try {
    // Without `await`, `finally` would close the database while the task is still using it.
    return await task({
      read: name => run('readonly', entries => entries.get(name)),
      write: (name, value) => run('readwrite', entries => entries.put(value, name)),
      // Unlike `put`, `add` fails if the name exists, so it can't replace a key that already seals
      // data.
      add: (name, value) => run('readwrite', entries => entries.add(value, name)),
    });
  } finally {
    database.close();
  }
}

/** The page can use this key, but the browser never reveals it. */
async function sealingKey(entries: Entries): Promise<CryptoKey> {
  const kept = await entries.read<CryptoKey>('key');
  if (kept) return kept;
  const fresh = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have created a key at the same moment.
  const key = await entries.add('key', fresh).then(
    () => fresh,
    () => entries.read<CryptoKey>('key'),
  );
  // Reached when `add` failed and the read after it found no key either.
  if (!key) throw new Error('The browser keeps no key');
  return key;
}

function read(): Promise<VaultCredentials> {
  return open(async entries => {
    const sealed = await entries.read<Sealed>('credentials');
    // Returns before `sealingKey`, so reading an empty vault creates no key.
    if (!sealed) return norvelPort.values.credentials ?? {};
    const key = await sealingKey(entries);
    const plain = await crypto.subtle.decrypt({name: 'AES-GCM', iv: sealed.iv}, key, sealed.data);
    return JSON.parse(new TextDecoder().decode(plain));
  });
}

function write(credentials: VaultCredentials): Promise<void> {
  return open(async entries => {
    const key = await sealingKey(entries);
    // AES-GCM must not use an iv twice with the same key, so each write draws a new one and stores
    // it for decryption.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(JSON.stringify(credentials));
    const data = await crypto.subtle.encrypt({name: 'AES-GCM', iv}, key, plain);
    await entries.write('credentials', {iv, data});
  });
}

export const vault = {
  get(): Promise<VaultCredentials> {
    record('vault', 'get');
    return inOrder(read);
  },
  async set(credentials: VaultCredentials): Promise<void> {
    // A field given as undefined keeps its stored value instead of erasing it.
    const given = Object.fromEntries(Object.entries(credentials).filter(([, value]) => value !== undefined));
    // Reading and writing fill a single turn, so two `set` calls in this page can't lose each
    // other's fields.
    await inOrder(async () => write({...(await read()), ...given}));
    // Recorded last, because a browser test may close the app as soon as it sees this call.
    record('vault', 'set', ...Object.keys(credentials));
  },
};
