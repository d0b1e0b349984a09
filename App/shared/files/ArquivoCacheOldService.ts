import {callQueue} from '../../core/platform/services/callQueue';
import {files} from '../../core/platform/files/files';
import {answerOr} from '../../core/platform/quietly';
import {AsyncStorageService} from '../../core/session/AsyncStorageService';
import {parseStoredList} from '../../core/session/parseStored';
import {naSessao} from '../../core/session/naSessao';
import {CACHE_ARQUIVO_KEY} from '../../core/session/StorageKeys';
import {abrirArquivo} from './abrirArquivo';
import {FALHA_TRANSFERENCIA} from './textos';

export interface ArquivoCache {
  /** The remote address, exactly as it was asked for. */
  dsUrlApi: string;
  /** The whole path of the file on the phone. */
  dsUrlLocal: string;
}

const LIMITE = 20;
const storage = new AsyncStorageService();
/** Changes of the list happen one after the other, so that none is lost. */
const inOrder = callQueue();

/** Remembers which address lies where on the phone. A storage that fails makes it forget, nothing more. */
export class ArquivoCacheOldService {
  buscarStorageArquivos = (): Promise<ArquivoCache[]> =>
    answerOr([], async () => parseStoredList<ArquivoCache>(await storage.get(CACHE_ARQUIVO_KEY)) ?? []);

  buscarArquivoEspecificoNoCache = async (dsUrlApi: string): Promise<ArquivoCache | undefined> =>
    (await this.buscarStorageArquivos()).find(arquivo => arquivo.dsUrlApi === dsUrlApi);

  salvarArquivoCache = (dsUrlApi: string, dsUrlLocal: string): Promise<void> =>
    this.mudar(lista => {
      const outros = semCaminho(lista, dsUrlLocal);
      return [...(outros.length > LIMITE ? [] : outros), {dsUrlApi, dsUrlLocal}];
    });

  /** To be called before a file is written there: what was there is gone, and the new one isn't whole yet. */
  esquecerCaminho = (dsUrlLocal: string): Promise<void> => this.mudar(lista => semCaminho(lista, dsUrlLocal));

  /** Opens the file that this address left on the phone; otherwise, or if that is none, gets it from the server. */
  downloadViaCache = async (
    dsUrlApi: string,
    buscarNoServidor: () => Promise<void>,
    onFalha: (mensagem: string) => void = () => {},
    onAberto: () => void = () => {},
  ): Promise<void> => {
    const caminho = await this.buscarCaminho(dsUrlApi);
    if (!caminho) return buscarNoServidor();
    if (await abrirArquivo(caminho, {choose: true})) onAberto();
    else onFalha(FALHA_TRANSFERENCIA);
  };

  private async buscarCaminho(dsUrlApi: string): Promise<string | undefined> {
    for (const arquivo of await this.buscarStorageArquivos())
      if (arquivo.dsUrlApi === dsUrlApi && (await files.isSound(arquivo.dsUrlLocal)))
        return arquivo.dsUrlLocal;
    return undefined;
  }

  private mudar(change: (lista: ArquivoCache[]) => ArquivoCache[]): Promise<void> {
    return inOrder(async () => {
      const isCurrent = naSessao();
      const lista = change(await this.buscarStorageArquivos());
      // The next student's list starts empty.
      if (!isCurrent()) return;
      await answerOr(undefined, () => storage.set(CACHE_ARQUIVO_KEY, JSON.stringify(lista)));
    });
  }
}

const semCaminho = (lista: ArquivoCache[], dsUrlLocal: string) =>
  lista.filter(arquivo => arquivo.dsUrlLocal !== dsUrlLocal);

export const arquivoCache = new ArquivoCacheOldService();
