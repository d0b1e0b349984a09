import {answerOr} from '@/core/basics/quietly';
import {files} from '@/core/platform/files/files';

/**
 * Opens a file that is stored on the phone, and returns whether that worked. The file opens in the phone's usual app
 * for its type. With `choose`, the student picks the app.
 */
export const abrirArquivo = (path: string, options?: {choose: boolean}): Promise<boolean> =>
  answerOr(false, async () => {
    await files.open(path, options);
    return true;
  });
