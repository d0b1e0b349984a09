import {files} from '../../core/platform/files/files';
import {answerOr} from '../../core/platform/quietly';

/**
 * Opens a file of the phone in the app for its type, or with `choose` in an app that the student chooses. Returns
 * whether that worked.
 */
export const abrirArquivo = (path: string, options?: {choose: boolean}): Promise<boolean> =>
  answerOr(false, async () => {
    await files.open(path, options);
    return true;
  });
