import {Directory, File, Paths} from 'expo-file-system';

import {answerOr} from '../quietly';
import {callQueue} from '../services/callQueue';
import {keyValue} from '../storage/keyValue';

const KEY = 'fotoEsperada';
const inOrder = callQueue();

/** The camera writes into this folder of the picker's; a photo that was asked for leaves it when the app gets it. */
function newestSince(time: number): string | undefined {
  const photos = new Directory(Paths.cache, 'ImagePicker')
    .list()
    .filter(entry => entry instanceof File)
    .filter(({size, modificationTime}) => size > 0 && (modificationTime ?? 0) >= time);
  photos.sort((one, other) => (other.modificationTime ?? 0) - (one.modificationTime ?? 0));
  return photos[0]?.uri;
}

/**
 * A phone short of memory ends the app behind the camera. The system's answer then reaches nobody, but the photo lies
 * where the camera was told to put it.
 */
export const lostPhoto = {
  /** To be called before the camera opens; `owner` tells afterwards whose photo it is. */
  expect: (owner: string): Promise<void> =>
    answerOr(undefined, () => keyValue.set(KEY, JSON.stringify({owner, time: Date.now()}))),
  /** The app has got its answer. */
  forget: (): Promise<void> => answerOr(undefined, () => keyValue.set(KEY, '')),
  /** The address of the photo that this owner never got; it is handed out once. */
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
