import {unawaited} from '../basics/unawaited';
import {foreground} from '../platform/phone/foreground';
import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from './parseStored';

const WRITE_DELAY_MS = 500;
const unwritten = new Map<string, object>();

const write = (key: string, text: string) => void keyValue.set(key, text).catch(() => undefined);

function writeRecent(key: string) {
  const draft = unwritten.get(key);
  if (draft) write(key, JSON.stringify(draft));
  unwritten.delete(key);
}
// Android pauses timers in the background, and may end the app before the text is stored.
foreground.onLeave(() => [...unwritten.keys()].forEach(writeRecent));

const isAboutOthers = (key: string) => /^(responsavel|devedor)Digitado /.test(key);

/** For a sign-out only: what is typed about a guardian or a joint debtor must outlast any other end of a session. */
export function forgetDraftsAboutOthers(): void {
  [...unwritten.keys()].filter(isAboutOthers).forEach(key => unwritten.delete(key));
  void unawaited(keyValue.removeAll(isAboutOthers));
}

/** Keeps a typed text, because Android may end the app while the student uses another one. */
export function draftOf<T extends object>(
  name: string,
  cdUsuario: string | null | undefined,
  id: string | number,
) {
  const key = `${name} ${cdUsuario ?? ''} ${id}`;
  return {
    read: async (): Promise<T | null> =>
      (unwritten.get(key) as T | undefined) ?? parseStored<T>(await keyValue.get(key).catch(() => null)),
    save(draft: T): void {
      // Further typing doesn't restart the timer, or a text typed without a pause would never be stored.
      if (!unwritten.has(key)) setTimeout(() => writeRecent(key), WRITE_DELAY_MS);
      unwritten.set(key, draft);
    },
    forget(): void {
      unwritten.delete(key);
      write(key, '');
    },
  };
}

export type Draft<T extends object> = ReturnType<typeof draftOf<T>>;
