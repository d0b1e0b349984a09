import {foreground} from '../platform/phone/foreground';
import {keyValue} from '../platform/storage/keyValue';
import {parseStored} from './parseStored';

const WRITE_DELAY_MS = 500;
/** Drafts that were changed less than half a second ago and aren't in the phone's storage yet, by storage key. */
const unwritten = new Map<string, object>();

const write = (key: string, text: string) => void keyValue.set(key, text).catch(() => undefined);

function writeRecent(key: string) {
  const draft = unwritten.get(key);
  if (draft) write(key, JSON.stringify(draft));
  unwritten.delete(key);
}
// Android pauses timers while the app is in the background, so waiting drafts are stored as soon as the student
// leaves the app.
foreground.onLeave(() => [...unwritten.keys()].forEach(writeRecent));

/**
 * Keeps a text that a student has typed but not sent, such as a forum answer. Android may end the app while the
 * student looks something up in another app; after the next start the text is restored. The draft is kept until
 * `forget` is called, after the text was sent or discarded.
 *
 * `name` and `id` tell where the text was typed, such as "forum" and the id of the topic. `cdUsuario` tells which
 * student typed it.
 */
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
      // The timer isn't restarted by further typing. Otherwise nothing would be stored for a student who types
      // without a pause.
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
