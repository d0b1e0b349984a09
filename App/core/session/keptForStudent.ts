/*
 * Keeps dated entries per student under one storage key and treats those older than `longestMs` as
 * absent. The returned function opens the signed-in student's entries once and shares them until
 * the session number is raised.
 */
import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from './parseStored';
import {session} from './session';

type Kept<T> = T & {at: number};

/** Call the returned function before an `await`, after which another student may be signed in. */
export function keptForStudent<T extends object>(name: string, longestMs: number) {
  // With `longestMs` 500, an entry kept at 1000 is recent up to 1499.
  const isRecent = (kept?: Kept<T> | null) => Date.now() < (kept?.at ?? 0) + longestMs;

  async function open() {
    const [[, user]] = await keyValue.multiGet(['userDetail']).catch(() => [['', null]] as const);
    // People who apply for a course aren't signed in and share one key.
    const key = `${name} ${parseStored<{cdUsuario?: string}>(user)?.cdUsuario ?? ''}`;
    const stored = await keyValue.get(key).catch(() => null);
    const entries = new Map(Object.entries(parseStored<Record<string, Kept<T>>>(stored) ?? {}));
    // Each write also drops the outdated entries from the storage. A failed write is ignored, and
    // the entries stay usable in memory.
    const write = () =>
      keyValue
        .set(key, JSON.stringify(Object.fromEntries([...entries].filter(([, kept]) => isRecent(kept)))))
        .catch(() => undefined);

    return {
      read(entry: string): Kept<T> | undefined {
        const kept = entries.get(entry);
        return isRecent(kept) ? kept : undefined;
      },
      all: (): T[] => [...entries.values()].filter(isRecent),
      keep(entry: string, value: T): Promise<void> {
        entries.set(entry, {...value, at: Date.now()});
        return write();
      },
      async forget(entry: string): Promise<void> {
        if (entries.delete(entry)) await write();
      },
    };
  }

  let opened: ReturnType<typeof open> | undefined;
  // The next call reads the user again. Entries opened earlier still write under their own
  // student's key.
  session.onRaise(() => (opened = undefined));
  return (): ReturnType<typeof open> => (opened ??= open());
}
