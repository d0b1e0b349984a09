import BlobUtil from 'react-native-blob-util';

import {answerOr, quietly} from '../../basics/quietly';
import {phoneFiles} from './phoneFiles';
import {type Folder, placeFile, type PlaceOptions} from './placeFile';
import {isSoundFile} from './soundFile';
import {transferFailure} from './transferFailure';

const {fs} = BlobUtil;

const publicFolder = (name: string): Folder => ({
  path: fs.dirs.LegacyDownloadDir.replace(/[^/]*$/, name),
  exists: files.exists,
  move: (from, to) =>
    answerOr(false, async () => {
      if (await fs.isDir(from)) return false;
      await fs.mv(from, to);
      return true;
    }),
  remove: path => answerOr(undefined, () => fs.unlink(path)),
});

export const files = {
  exists: (path: string): Promise<boolean> => answerOr(false, () => fs.exists(path)),
  /** False for an error page that was stored as "boleto.pdf". */
  isSound: async (path: string): Promise<boolean> => (await files.exists(path)) && isSoundFile(path),

  /** An older file of the same name is overwritten, unless `keepOlder` is set or another app owns it. */
  place: (name: string, write: (path: string) => Promise<void>, options?: PlaceOptions): Promise<string> =>
    placeFile(publicFolder(options?.folder ?? 'Download'), name, write, options),

  async write(path: string, base64: string): Promise<void> {
    await fs.writeFile(path, base64, 'base64');
    if (!(await isSoundFile(path))) throw new Error(transferFailure.otherThing);
    // Up to Android 10, other apps don't find the file without it.
    quietly(() => fs.scanFile([{path}]));
  },

  /** With `choose` the student chooses the app. Rejects if no app can open the file. */
  async open(path: string, {choose = false} = {}): Promise<void> {
    await phoneFiles().openFile(path, choose);
  },
};
