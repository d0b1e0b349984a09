import {getMimeType} from '../../core/platform/files/mimeType';
import {toast} from '../toasts/toast';
import {arquivoCache} from './ArquivoCacheOldService';
import {type ArquivoBaixado, baixarArquivo, gravarBase64} from './gravarArquivo';
import {mensagemDe} from './mensagemDe';
import {permiteGravar} from './permiteGravar';
import {SEM_PERMISSAO_ARMAZENAMENTO} from './textos';
import {verificarDownload} from './verificarDownload';

export type IdItem = number | string;
type OnFalha = (mensagem: string) => void;
/** Runs at every end; a failed one brings its text. */
type OnFim = (mensagem?: string, idItem?: IdItem) => void;

const nada = () => {};

/**
 * Takes one file to the phone's Downloads folder and opens it there. Make a new one for each file. With `naTela`, a
 * file that arrives late opens only while the screen that asked for it is on top.
 */
export class FileManager {
  private readonly nmArquivo: string;

  constructor(
    nmArquivo: string,
    private readonly naTela = () => true,
  ) {
    this.nmArquivo = nmArquivo.length > 50 ? nmArquivo.slice(-40) : nmArquivo;
  }

  getMimeType = getMimeType;

  /** See `verificarDownload`. The extension has no effect. */
  validarDownload(dsUrl: string, _extensao?: string, headers?: Record<string, string>): Promise<boolean> {
    return verificarDownload(dsUrl, this.nmArquivo, headers);
  }

  /** Without `onMensagem` the student isn't asked for a missing permission. */
  async pdfFetchSaveOrPreview(
    dsUrl: string,
    onMensagem?: OnFalha,
    onFim: OnFim = nada,
    idItem?: IdItem,
    headers?: Record<string, string>,
  ): Promise<void> {
    const fim = (mensagem?: string) => onFim(mensagem, idItem);
    if (await permiteGravar({perguntar: !!onMensagem})) {
      void this.abrirOuBaixar(dsUrl, onMensagem ?? nada, fim, headers);
      return;
    }
    onMensagem?.(SEM_PERMISSAO_ARMAZENAMENTO);
    fim(SEM_PERMISSAO_ARMAZENAMENTO);
  }

  downloadFileOrOpenLink(dsUrl: string, onFalha: OnFalha = nada, onFim: OnFim = nada): Promise<void> {
    const falhou = (mensagem: string) => {
      if (mensagem === SEM_PERMISSAO_ARMAZENAMENTO) toast?.show(mensagem);
      onFalha(mensagem);
    };
    return this.pdfFetchSaveOrPreview(dsUrl, falhou, onFim);
  }

  /** Only writes the file. One of the two actions always runs, `onPronto` without a path when nothing was written. */
  async base64FileDownload(
    base64: string,
    nmArquivo: string,
    onFalha?: OnFalha,
    onPronto: (caminho?: string) => void = nada,
  ): Promise<void> {
    const falhou = (mensagem: string) => (onFalha ? onFalha(mensagem) : onPronto());
    if (!(await permiteGravar({perguntar: !!onFalha}))) return falhou(SEM_PERMISSAO_ARMAZENAMENTO);
    let caminho: string | undefined;
    try {
      if (base64) caminho = await gravarBase64(nmArquivo, base64);
    } catch (error) {
      return falhou(mensagemDe(error));
    }
    onPronto(caminho);
  }

  private abrirOuBaixar(dsUrl: string, onFalha: OnFalha, onFim: OnFim, headers?: Record<string, string>) {
    const baixar = async () => {
      let arquivo: ArquivoBaixado;
      try {
        arquivo = await baixarArquivo({dsUrl, headers, nmArquivo: this.nmArquivo});
      } catch (error) {
        const mensagem = mensagemDe(error);
        onFalha(mensagem);
        toast?.show('Não foi possível efetuar o download.', {duration: 2000});
        onFim(mensagem);
        return;
      }
      if (this.naTela()) void arquivo.abrir();
      await arquivoCache.salvarArquivoCache(dsUrl, arquivo.caminho);
      onFim();
    };
    const naoAbriu = (mensagem: string) => {
      onFalha(mensagem);
      onFim(mensagem);
    };
    return arquivoCache.downloadViaCache(dsUrl, baixar, naoAbriu, onFim);
  }
}
