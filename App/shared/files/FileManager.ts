/*
 * Downloads files, opens them and remembers them for the next time, reporting through callbacks
 * rather than by throwing. A download first needs the permission to save, then tries the file
 * cache, and only then asks the server; a file that was fetched is entered in the cache under its
 * address. Content in Base64 takes a shorter way: permission, writing, and the path to the caller,
 * without the cache.
 */
import {getMimeType} from '@/core/platform/files/mimeType';
import {toast} from '../toasts/toast';
import {fileCache} from './ArquivoCacheOldService';
import {checkDownload} from './checkDownload';
import {errorMessage} from './errorMessage';
import {maySaveFiles} from './maySaveFiles';
import {baixarArquivo, type DownloadedFile, saveBase64} from './saveFile';
import {NO_STORAGE_PERMISSION} from './texts';

export type IdItem = number | string;
type OnFailure = (message: string) => void;
/** `message` is missing after a success. */
type OnEnd = (message?: string, idItem?: IdItem) => void;

const noop = () => {};

export class FileManager {
  private readonly fileName: string;

  constructor(
    fileName: string,
    private readonly isOnTop = () => true,
  ) {
    // Cut from the front, so the extension survives: a name of 51 characters keeps its last 40.
    this.fileName = fileName.length > 50 ? fileName.slice(-40) : fileName;
  }

  getMimeType = getMimeType;

  validarDownload(dsUrl: string, _extension?: string, headers?: Record<string, string>): Promise<boolean> {
    return checkDownload(dsUrl, this.fileName, headers);
  }

  /**
   * The promise is fulfilled once the download has started, not when it is done; wait for onEnd to
   * know that. A failure reaches both onMessage and onEnd.
   */
  async pdfFetchSaveOrPreview(
    dsUrl: string,
    onMessage?: OnFailure,
    onEnd: OnEnd = noop,
    idItem?: IdItem,
    headers?: Record<string, string>,
  ): Promise<void> {
    const end = (message?: string) => onEnd(message, idItem);
    // The student is asked for the permission only if the caller can show a message.
    if (await maySaveFiles({mayAsk: !!onMessage})) {
      void this.openOrDownload(dsUrl, onMessage ?? noop, end, headers);
      return;
    }
    onMessage?.(NO_STORAGE_PERMISSION);
    end(NO_STORAGE_PERMISSION);
  }

  downloadFileOrOpenLink(dsUrl: string, onFailure: OnFailure = noop, onEnd: OnEnd = noop): Promise<void> {
    const failed = (message: string) => {
      // Only this text needs a toast here, as a failed download shows its own.
      if (message === NO_STORAGE_PERMISSION) toast?.show(message);
      onFailure(message);
    };
    return this.pdfFetchSaveOrPreview(dsUrl, failed, onEnd);
  }

  async base64FileDownload(
    base64: string,
    fileName: string,
    onFailure?: OnFailure,
    onReady: (path?: string) => void = noop,
  ): Promise<void> {
    // Without a failure callback, onReady without a path is the only sign of a failure.
    const failed = (message: string) => (onFailure ? onFailure(message) : onReady());
    if (!(await maySaveFiles({mayAsk: !!onFailure}))) return failed(NO_STORAGE_PERMISSION);
    let path: string | undefined;
    try {
      // Empty content is no error: nothing is written and onReady gets no path.
      if (base64) path = await saveBase64(fileName, base64);
    } catch (error) {
      return failed(errorMessage(error));
    }
    onReady(path);
  }

  private openOrDownload(
    dsUrl: string,
    onFailure: OnFailure,
    onEnd: OnEnd,
    headers?: Record<string, string>,
  ) {
    const download = async () => {
      let file: DownloadedFile;
      try {
        file = await baixarArquivo({dsUrl, headers, fileName: this.fileName});
      } catch (error) {
        const message = errorMessage(error);
        onFailure(message);
        toast?.show('Não foi possível efetuar o download.', {duration: 2000});
        onEnd(message);
        return;
      }
      // Asked after the download, since the screen may have changed meanwhile. A file that isn't
      // opened is still saved and remembered.
      if (this.isOnTop()) void file.open();
      // Stored before the end is told, so a caller that starts again from onEnd can already find
      // the file.
      await fileCache.salvarArquivoCache(dsUrl, file.path);
      onEnd();
    };
    // For a file that is on the phone but doesn't open; nothing is downloaded in that case.
    const couldNotOpen = (message: string) => {
      onFailure(message);
      onEnd(message);
    };
    // Given as onOpened, onEnd runs without a message, which means success.
    return fileCache.downloadViaCache(dsUrl, download, couldNotOpen, onEnd);
  }
}
