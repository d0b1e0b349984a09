import {operations} from '../../core/hooks/operations';
import type {ToastRef} from '../toasts/toast';
import {arquivoCache} from './ArquivoCacheOldService';
import {avisosDe} from './avisos';
import {type ArquivoBaixado, type ArquivoRemoto, baixarArquivo} from './gravarArquivo';
import {mensagemDe} from './mensagemDe';
import {permiteGravar} from './permiteGravar';
import {verificarDownload} from './verificarDownload';

export interface ArquivoParaAbrir {
  dsUrl: string | null | undefined;
  nmArquivo: string;
  headers?: Record<string, string>;
  /** The server has just been asked whether it serves the file: some are made anew each time. */
  flConferido?: boolean;
  onFalha?: (mensagem: string) => void;
  /** Runs at every end. */
  onFim?: () => void;
  /** Runs once the phone has opened the downloaded file. */
  onAberto?: () => void;
  /** Where the notices show; without it over the whole app. */
  toastRef?: ToastRef;
}

const nada = () => {};

/** Settles at once: the actions and the notices tell the outcome. */
export async function baixarAbrirArquivo(
  naTela: () => boolean,
  {
    dsUrl,
    nmArquivo,
    headers,
    flConferido,
    onFalha = nada,
    onFim = nada,
    onAberto = nada,
    toastRef,
  }: ArquivoParaAbrir,
): Promise<void> {
  const avisos = avisosDe(toastRef);
  if (!dsUrl) {
    onFim();
    avisos.semLink();
    return;
  }
  const falhou = (mensagem: string) => {
    onFalha(mensagem);
    avisos.falha(mensagem);
    onFim();
  };
  const baixar = async () => {
    let resultado: ArquivoBaixado | Recusa;
    try {
      resultado = await verificarEBaixar({dsUrl, headers, nmArquivo, flConferido});
    } catch (error) {
      falhou(mensagemDe(error));
      return;
    }
    if (typeof resultado === 'string') {
      onFim();
      avisos[resultado]();
      return;
    }
    if (naTela() && (await resultado.abrir())) onAberto();
    else avisos.semVisualizador();
    onFim();
  };
  void arquivoCache.downloadViaCache(dsUrl, baixar, falhou, () => onFim());
}

/** Why a file can't be downloaded. */
type Recusa = 'semPermissao' | 'linkInvalido';

type ArquivoPedido = ArquivoRemoto & Pick<ArquivoParaAbrir, 'flConferido'>;

/** An address isn't checked after the student was asked for permission. */
async function buscarRecusa(arquivo: ArquivoPedido): Promise<Recusa | undefined> {
  const {dsUrl, headers, nmArquivo, flConferido} = arquivo;
  if (!(await permiteGravar({perguntar: false}))) return (await permiteGravar()) ? undefined : 'semPermissao';
  const flServido = flConferido || (await verificarDownload(dsUrl, nmArquivo, headers));
  return flServido ? undefined : 'linkInvalido';
}

const verificarEBaixar = (arquivo: ArquivoPedido) =>
  operations.join(
    `verificar e baixar ${arquivo.nmArquivo} de ${arquivo.dsUrl}`,
    async () => (await buscarRecusa(arquivo)) ?? baixarArquivo(arquivo),
  );
