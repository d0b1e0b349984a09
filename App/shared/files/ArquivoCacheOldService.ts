import {files} from '../../core/platform/files/files';
import {answerOr} from '../../core/platform/quietly';
import {callQueue} from '../../core/platform/services/callQueue';
import {AsyncStorageService} from '../../core/session/AsyncStorageService';
import {captureSession} from '../../core/session/captureSession';
import {parseStoredList} from '../../core/session/parseStored';
import {CACHE_ARQUIVO_KEY} from '../../core/session/StorageKeys';
import {abrirArquivo} from './abrirArquivo';
import {TRANSFER_FAILED} from './texts';

export interface ArquivoCache {
  /** The remote address, exactly as it was asked for. */
  dsUrlApi: string;
  /** The whole path of the file on the phone. */
  dsUrlLocal: string;
}

const MAX_FILES = 20;
const storage = new AsyncStorageService();
/** Changes of the list happen one after the other, so that none is lost. */
const inOrder = callQueue();

/** Remembers which address lies where on the phone. A storage that fails makes it forget, nothing more. */
export class ArquivoCacheOldService {
  buscarStorageArquivos = (): Promise<ArquivoCache[]> =>
    answerOr([], async () => parseStoredList<ArquivoCache>(await storage.get(CACHE_ARQUIVO_KEY)) ?? []);

  buscarArquivoEspecificoNoCache = async (dsUrlApi: string): Promise<ArquivoCache | undefined> =>
    (await this.buscarStorageArquivos()).find(file => file.dsUrlApi === dsUrlApi);

  salvarArquivoCache = (dsUrlApi: string, dsUrlLocal: string): Promise<void> =>
    this.changeList(list => {
      const others = withoutPath(list, dsUrlLocal);
      return [...(others.length > MAX_FILES ? [] : others), {dsUrlApi, dsUrlLocal}];
    });

  /** To be called before a file is written there: what was there is gone, and the new one isn't whole yet. */
  forgetPath = (dsUrlLocal: string): Promise<void> => this.changeList(list => withoutPath(list, dsUrlLocal));

  /** Opens the file that this address left on the phone; otherwise, or if that is none, gets it from the server. */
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
    for (const file of await this.buscarStorageArquivos())
      if (file.dsUrlApi === dsUrlApi && (await files.isSound(file.dsUrlLocal))) return file.dsUrlLocal;
    return undefined;
  }

  private changeList(change: (list: ArquivoCache[]) => ArquivoCache[]): Promise<void> {
    return inOrder(async () => {
      const isCurrent = captureSession();
      const list = change(await this.buscarStorageArquivos());
      // The next student's list starts empty.
      if (!isCurrent()) return;
      await answerOr(undefined, () => storage.set(CACHE_ARQUIVO_KEY, JSON.stringify(list)));
    });
  }
}

const withoutPath = (list: ArquivoCache[], dsUrlLocal: string) =>
  list.filter(file => file.dsUrlLocal !== dsUrlLocal);

export const fileCache = new ArquivoCacheOldService();
