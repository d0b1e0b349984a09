import {answerOr} from '@/core/basics/quietly';
import {files} from '@/core/platform/files/files';

/** With `choose` the student picks the app. */
export const abrirArquivo = (path: string, options?: {choose: boolean}): Promise<boolean> =>
  answerOr(false, async () => {
    await files.open(path, options);
    return true;
  });
