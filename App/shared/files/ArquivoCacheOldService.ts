/*
 * Remembers which server address was saved to which path on the phone, so that a file can be
 * opened again without a download. The list lives in the session's storage; every change reads it,
 * alters it and writes it back in one queue. Opening goes through the list first and falls back to
 * the caller's download, which has to report its new file with salvarArquivoCache.
 */
import {callQueue} from '@/core/basics/callQueue';
import {answerOr} from '@/core/basics/quietly';
import {files} from '@/core/platform/files/files';
import {AsyncStorageService} from '@/core/session/AsyncStorageService';
import {captureSession} from '@/core/session/captureSession';
import {parseStoredList} from '@/core/session/parseStored';
import {CACHE_ARQUIVO_KEY} from '@/core/session/StorageKeys';
import {abrirArquivo} from './abrirArquivo';
import {TRANSFER_FAILED} from './texts';

interface ArquivoCache {
  dsUrlApi: string;
  dsUrlLocal: string;
}

/**
 * Compared with the other entries before the new one is added, so the list can reach 21.
 */
const MAX_FILES = 20;
const storage = new AsyncStorageService();
/** Two changes of the stored list at the same time would overwrite each other. */
const inOrder = callQueue();

class ArquivoCacheOldService {
  /**
   * A list that is missing or can't be parsed counts as empty.
   */
  buscarStorageArquivos = (): Promise<ArquivoCache[]> =>
    answerOr([], async () => parseStoredList<ArquivoCache>(await storage.get(CACHE_ARQUIVO_KEY)) ?? []);

  buscarArquivoEspecificoNoCache = async (dsUrlApi: string): Promise<ArquivoCache | undefined> =>
    (await this.buscarStorageArquivos()).find(file => file.dsUrlApi === dsUrlApi);

  salvarArquivoCache = (dsUrlApi: string, dsUrlLocal: string): Promise<void> =>
    this.changeList(list => {
      // A path holds one file, so an older entry for it goes, whatever its address. The same
      // address may stand in the list with several paths.
      const others = withoutPath(list, dsUrlLocal);
      // With 20 others the new entry is the 21st; with 21 others they are all dropped and it
      // stands alone. The files themselves stay on the phone.
      return [...(others.length > MAX_FILES ? [] : others), {dsUrlApi, dsUrlLocal}];
    });

  /** Call this before another file is written to the path: it would be opened in place of the old one. */
  forgetPath = (dsUrlLocal: string): Promise<void> => this.changeList(list => withoutPath(list, dsUrlLocal));

  /**
   * Neither callback is called when the file comes from the server: that way the outcome is up to
   * fetchFromServer.
   */
  downloadViaCache = async (
    dsUrlApi: string,
    fetchFromServer: () => Promise<void>,
    onFailure: (message: string) => void = () => {},
    onOpened: () => void = () => {},
  ): Promise<void> => {
    const path = await this.findPath(dsUrlApi);
    if (!path) return fetchFromServer();
    if (await abrirArquivo(path, {choose: true})) onOpened();
    else onFailure(TRANSFER_FAILED);
  };

  private async findPath(dsUrlApi: string): Promise<string | undefined> {
    // Goes on past entries whose file is gone or damaged, since a later one for the same address
    // may still be good.
    for (const file of await this.buscarStorageArquivos())
      if (file.dsUrlApi === dsUrlApi && (await files.isSound(file.dsUrlLocal))) return file.dsUrlLocal;
    return undefined;
  }

  private changeList(change: (list: ArquivoCache[]) => ArquivoCache[]): Promise<void> {
    return inOrder(async () => {
      // Taken before the list is read, so that a change of session during the reading is noticed.
      const isCurrent = captureSession();
      const list = change(await this.buscarStorageArquivos());
      // The next student must start with an empty list.
      if (!isCurrent()) return;
      await answerOr(undefined, () => storage.set(CACHE_ARQUIVO_KEY, JSON.stringify(list)));
    });
  }
}

const withoutPath = (list: ArquivoCache[], dsUrlLocal: string) =>
  list.filter(file => file.dsUrlLocal !== dsUrlLocal);

export const fileCache = new ArquivoCacheOldService();
