import BlobUtil from 'react-native-blob-util';

import {phoneFiles} from './phoneFiles';
import {type Folder, placeFile, type PlaceOptions} from './placeFile';
import {isSoundFile} from './soundFile';
import {transferFailure} from './transferFailure';
import {answerOr, quietly} from '../quietly';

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

/** Files in the phone's public folders. */
export const files = {
  exists: (path: string): Promise<boolean> => answerOr(false, () => fs.exists(path)),
  /** Whether it is there, and can be what its name says. */
  isSound: async (path: string): Promise<boolean> => (await files.exists(path)) && isSoundFile(path),

  /**
   * Gives `write` the place of a file of this name, which replaces an older one. Resolves with the path: the name
   * in it is cleaned, and has a number where the older file belongs to another app.
   */
  place: (name: string, write: (path: string) => Promise<void>, options?: PlaceOptions): Promise<string> =>
    placeFile(publicFolder(options?.folder ?? 'Download'), name, write, options),

  /** Rejects what can't be a file of that name, too. */
  async write(path: string, base64: string): Promise<void> {
    await fs.writeFile(path, base64, 'base64');
    if (!(await isSoundFile(path))) throw new Error(transferFailure.otherThing);
    quietly(() => fs.scanFile([{path}]));
  },

  /** Opens the file in its app, or in one that the person chooses. Rejects when that fails. */
  async open(path: string, {choose = false} = {}): Promise<void> {
    await phoneFiles().openFile(path, choose);
  },
};
