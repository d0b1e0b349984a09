import {operations} from '@/core/hooks/operations';
import type {ToastRef} from '../toasts/toast';
import {fileCache} from './ArquivoCacheOldService';
import {checkDownload} from './checkDownload';
import {downloadNotices} from './downloadNotices';
import {errorMessage} from './errorMessage';
import {maySaveFiles} from './maySaveFiles';
import {baixarArquivo, type DownloadedFile, type RemoteFile} from './saveFile';

export interface FileToOpen {
  dsUrl: string | null | undefined;
  fileName: string;
  headers?: Record<string, string>;
  /**
   * Whether the caller has already asked the server if it has the file. The app then doesn't ask a second time,
   * because some servers create the file anew for each request.
   */
  isChecked?: boolean;
  onFailure?: (message: string) => void;
  /** Called when the download has ended, whether it succeeded or failed. */
  onEnd?: () => void;
  /** Called when the phone has opened the downloaded file. */
  onOpened?: () => void;
  /**
   * Where the notices about the download appear, for instance in an open sheet. If it is missing, they appear over
   * the whole app.
   */
  toastRef?: ToastRef;
}

const noop = () => {};

/**
 * Downloads a file, opens it, and tells the student about problems with short notices.
 *
 * 1. If the phone still has the file from an earlier download, it opens that copy.
 * 2. Otherwise it checks whether the app may save files and whether the server has the file.
 * 3. It downloads the file, and opens it if the student is still on the screen that asked for it. If the file doesn't
 *    open, a notice says that it is in the Downloads folder.
 *
 * The promise resolves before the download has ended. `onFailure`, `onOpened` and `onEnd` tell the outcome.
 */
export async function baixarAbrirArquivo(
  isOnTop: () => boolean,
  {
    dsUrl,
    fileName,
    headers,
    isChecked,
    onFailure = noop,
    onEnd = noop,
    onOpened = noop,
    toastRef,
  }: FileToOpen,
): Promise<void> {
  const notices = downloadNotices(toastRef);
  if (!dsUrl) {
    onEnd();
    notices.noLink();
    return;
  }
  const failed = (message: string) => {
    onFailure(message);
    notices.failure(message);
    onEnd();
  };
  const download = async () => {
    let result: DownloadedFile | Refusal;
    try {
      result = await checkAndDownload({dsUrl, headers, fileName, isChecked});
    } catch (error) {
      failed(errorMessage(error));
      return;
    }
    if (typeof result === 'string') {
      onEnd();
      notices[result]();
      return;
    }
    if (isOnTop() && (await result.open())) onOpened();
    else notices.noViewer();
    onEnd();
  };
  void fileCache.downloadViaCache(dsUrl, download, failed, () => onEnd());
}

/** Why a file isn't downloaded: the app may not save files, or the address serves no file. */
type Refusal = 'semPermissao' | 'linkInvalido';

type RequestedFile = RemoteFile & Pick<FileToOpen, 'isChecked'>;

/**
 * Returns why the file can't be downloaded, or undefined if the download can begin. If the student first has to allow
 * the app to save files, the download begins without a check of the address.
 */
async function findRefusal(file: RequestedFile): Promise<Refusal | undefined> {
  const {dsUrl, headers, fileName, isChecked} = file;
  if (!(await maySaveFiles({mayAsk: false}))) return (await maySaveFiles()) ? undefined : 'semPermissao';
  const isServed = isChecked || (await checkDownload(dsUrl, fileName, headers));
  return isServed ? undefined : 'linkInvalido';
}

const checkAndDownload = (file: RequestedFile) =>
  operations.join(
    `verificar e baixar ${file.fileName} de ${file.dsUrl}`,
    async () => (await findRefusal(file)) ?? baixarArquivo(file),
  );
