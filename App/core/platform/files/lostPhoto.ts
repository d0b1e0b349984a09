import {Directory, File, Paths} from 'expo-file-system';

import {callQueue} from '../../basics/callQueue';
import {answerOr} from '../../basics/quietly';
import {keyValue} from '../storage/keyValue';

const KEY = 'fotoEsperada';
const inOrder = callQueue();

/** Copies of earlier photos lie in the same folder. */
function newestSince(time: number): string | undefined {
  const photos = new Directory(Paths.cache, 'ImagePicker')
    .list()
    .filter(entry => entry instanceof File)
    .filter(({size, modificationTime}) => size > 0 && (modificationTime ?? 0) >= time);
  photos.sort((one, other) => (other.modificationTime ?? 0) - (one.modificationTime ?? 0));
  return photos[0]?.uri;
}

/** Android may end the app while the camera is open, which still stores the photo in the app's folder. */
export const lostPhoto = {
  /** Call this before the camera opens, and `forget` when it has returned. */
  expect: (owner: string): Promise<void> =>
    answerOr(undefined, () => keyValue.set(KEY, JSON.stringify({owner, time: Date.now()}))),
  forget: (): Promise<void> => answerOr(undefined, () => keyValue.set(KEY, '')),
  /** Gives each photo only once. */
  find: (owner: string): Promise<string | undefined> =>
    inOrder(() =>
      answerOr(undefined, async () => {
        const expected = JSON.parse((await keyValue.get(KEY)) || '{}');
        if (expected.owner !== owner) return undefined;
        await lostPhoto.forget();
        return newestSince(expected.time);
      }),
    ),
};
