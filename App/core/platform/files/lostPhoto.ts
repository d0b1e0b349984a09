import {Directory, File, Paths} from 'expo-file-system';

import {callQueue} from '../../basics/callQueue';
import {answerOr} from '../../basics/quietly';
import {keyValue} from '../storage/keyValue';

const KEY = 'fotoEsperada';
const inOrder = callQueue();

/**
 * Finds the newest photo taken since `time` in the folder into which the camera writes. A photo that reached the app
 * in the normal way is no longer in that folder.
 */
function newestSince(time: number): string | undefined {
  const photos = new Directory(Paths.cache, 'ImagePicker')
    .list()
    .filter(entry => entry instanceof File)
    .filter(({size, modificationTime}) => size > 0 && (modificationTime ?? 0) >= time);
  photos.sort((one, other) => (other.modificationTime ?? 0) - (one.modificationTime ?? 0));
  return photos[0]?.uri;
}

/**
 * Finds a photo that was taken but never reached the app. If the phone runs short of memory, Android ends the app
 * while the camera is open. The camera still stores the photo in the app's folder.
 */
export const lostPhoto = {
  /**
   * Call this before the camera opens. `owner` names the purpose of the photo, for instance "perfil" and the
   * student's id.
   */
  expect: (owner: string): Promise<void> =>
    answerOr(undefined, () => keyValue.set(KEY, JSON.stringify({owner, time: Date.now()}))),
  /** Call this when the camera has returned, with or without a photo. */
  forget: (): Promise<void> => answerOr(undefined, () => keyValue.set(KEY, '')),
  /**
   * The address of the lost photo, if `expect` was called with the same `owner` before the camera opened. Otherwise
   * undefined. Gives each photo only once.
   */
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
