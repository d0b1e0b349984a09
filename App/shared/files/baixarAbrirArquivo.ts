/*
 * Fetches a file and opens it, telling the caller through callbacks and the student through
 * toasts. The cache receives the download step together with what to do on failure and at the end.
 * That step looks for a reason to refuse before it downloads, and equal requests under way share
 * both parts and the resulting file. A refusal travels back as a plain string, an error as an
 * exception.
 */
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
  /** The caller has already asked the server for the file, which some servers create anew each time. */
  isChecked?: boolean;
  onFailure?: (message: string) => void;
  /** Also called after a failure. */
  onEnd?: () => void;
  onOpened?: () => void;
  toastRef?: ToastRef;
}

const noop = () => {};

/** Resolves before the download has ended. */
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
    // A `Refusal` is also the name of a notice: 'linkInvalido' calls `notices.linkInvalido()`.
    // Both must be renamed together.
    if (typeof result === 'string') {
      onEnd();
      notices[result]();
      return;
    }
    // Focus is asked for after the download, when the student may have left; then `open` isn't
    // called at all.
    if (isOnTop() && (await result.open())) onOpened();
    else notices.noViewer();
    onEnd();
  };
  void fileCache.downloadViaCache(dsUrl, download, failed, () => onEnd());
}

type Refusal = 'semPermissao' | 'linkInvalido';

type RequestedFile = RemoteFile & Pick<FileToOpen, 'isChecked'>;

async function findRefusal(file: RequestedFile): Promise<Refusal | undefined> {
  const {dsUrl, headers, fileName, isChecked} = file;
  if (!(await maySaveFiles({mayAsk: false}))) return (await maySaveFiles()) ? undefined : 'semPermissao';
  const isServed = isChecked || (await checkDownload(dsUrl, fileName, headers));
  return isServed ? undefined : 'linkInvalido';
}

/**
 * `baixarArquivo` starts only if `findRefusal` gives undefined, since `??` keeps a refusal.
 */
const checkAndDownload = (file: RequestedFile) =>
  operations.join(
    `verificar e baixar ${file.fileName} de ${file.dsUrl}`,
    async () => (await findRefusal(file)) ?? baixarArquivo(file),
  );
