import {requireOptionalNativeModule} from 'expo';
import BlobUtil from 'react-native-blob-util';

import {mimeTypeOf} from './mimeType';
import {placeFile} from './placeFile';
import {answerOr, quietly} from './quietly';

interface PhoneServices {
  chooseApp(path: string, type: string): Promise<void>;
}
const phone = requireOptionalNativeModule<PhoneServices>('PhoneServices');

const makeFree = (path: string) =>
  answerOr(false, async () => {
    if (!(await BlobUtil.fs.exists(path))) return true;
    // Removing a folder would take along all that lies in it.
    if (await BlobUtil.fs.isDir(path)) return false;
    await BlobUtil.fs.unlink(path);
    return true;
  });

/** Files in the phone's public Downloads folder. */
export const files = {
  exists: (path: string): Promise<boolean> => answerOr(false, () => BlobUtil.fs.exists(path)),

  /**
   * Gives `write` the place of a file of this name, which replaces an older one. Resolves with the path: the name
   * in it is cleaned, and has a number where the older file belongs to another app.
   */
  place: (name: string, write: (path: string) => Promise<void>): Promise<string> =>
    placeFile(BlobUtil.fs.dirs.LegacyDownloadDir, name, makeFree, write),

  async write(path: string, base64: string): Promise<void> {
    await BlobUtil.fs.writeFile(path, base64, 'base64');
    quietly(() => BlobUtil.fs.scanFile([{path}]));
  },

  /** Opens the file in its app, or in one that the person chooses. Rejects when that fails. */
  async open(path: string, {choose = false} = {}): Promise<void> {
    const type = mimeTypeOf(path);
    if (choose && phone) await phone.chooseApp(path, type);
    else await BlobUtil.android.actionViewIntent(path, type);
  },
};
