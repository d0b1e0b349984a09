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

/** Reads and writes files in the phone's public folders. */
export const files = {
  exists: (path: string): Promise<boolean> => answerOr(false, () => fs.exists(path)),
  /** Whether the file exists and its content fits its name: an error page stored as a PDF doesn't count. */
  isSound: async (path: string): Promise<boolean> => (await files.exists(path)) && isSoundFile(path),

  /**
   * Finds a path for a new file with this name, calls `write` with the path and resolves with it. Forbidden
   * characters in the name are replaced.
   *
   * An older file with the same name is overwritten, unless `keepOlder` is set or the older file belongs to another
   * app. In these two cases the new file gets a number in its name.
   */
  place: (name: string, write: (path: string) => Promise<void>, options?: PlaceOptions): Promise<string> =>
    placeFile(publicFolder(options?.folder ?? 'Download'), name, write, options),

  /** Writes the file. Rejects if that fails, or if the content can't belong to a file of that name. */
  async write(path: string, base64: string): Promise<void> {
    await fs.writeFile(path, base64, 'base64');
    if (!(await isSoundFile(path))) throw new Error(transferFailure.otherThing);
    quietly(() => fs.scanFile([{path}]));
  },

  /**
   * Opens the file in the app that belongs to its type, or with `choose` in an app that the student chooses. Rejects
   * if no app can open it.
   */
  async open(path: string, {choose = false} = {}): Promise<void> {
    await phoneFiles().openFile(path, choose);
  },
};
