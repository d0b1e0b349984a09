import type {ToastRef} from '../toasts/toast';
import {abrirEndereco} from './abrirEndereco';
import {arquivoCache} from './ArquivoCacheOldService';
import {avisosDe} from './avisos';
import {baixarAbrirArquivo} from './baixarAbrirArquivo';
import {downloadPost} from './downloadPost';
import {FileManager} from './FileManager';
import {horaArquivo} from './horaArquivo';

type Endereco = string | null | undefined;
type OnFalha = (mensagem?: string) => void;

const nada = () => {};

async function abrirLink(
  dsUrl: Endereco,
  flDownload = false,
  nmArquivo = 'arquivo',
  onFalha: OnFalha = nada,
  onFim: (mensagem?: string) => void = nada,
  onInicio: () => void = nada,
): Promise<void> {
  if (!dsUrl) return;
  if (flDownload) await downloadSimples(dsUrl, nmArquivo, onFalha, onFim, onInicio);
  else if ((await abrirEndereco(dsUrl)) !== 'semApp') onFim();
}

/** Settles at once. `onFim` runs at every end, with a text after a failure. */
async function downloadSimples(
  dsUrl: Endereco,
  nmArquivo: string,
  onFalha: OnFalha = nada,
  onFim: (mensagem?: string) => void = nada,
  onInicio: () => void = nada,
): Promise<void> {
  if (!dsUrl) return onFalha('Link não encontrado');
  const baixar = async () => {
    onInicio();
    await new FileManager(nmArquivo).downloadFileOrOpenLink(dsUrl, onFalha, onFim);
  };
  const naoAbriu = (mensagem: string) => {
    onFalha(mensagem);
    onFim(mensagem);
  };
  void arquivoCache.downloadViaCache(dsUrl, baixar, naoAbriu, () => onFim());
}

/** Tells the student of each step. The flag has no effect. */
async function download(
  dsUrl: Endereco,
  extensao: string,
  _flag = false,
  headers?: Record<string, string>,
  nmArquivo = `${horaArquivo()}.${extensao}`,
  toastRef?: ToastRef,
): Promise<void> {
  const avisos = avisosDe(toastRef);
  if (!dsUrl) return avisos.semLink();
  avisos.iniciado();
  const baixar = () =>
    new FileManager(nmArquivo).pdfFetchSaveOrPreview(
      dsUrl,
      avisos.mensagem,
      mensagem => (mensagem ? avisos.falha() : avisos.sucesso()),
      nmArquivo,
      headers,
    );
  await arquivoCache.downloadViaCache(dsUrl, baixar, avisos.falha);
}

async function abrirSomenteLink(dsUrl: Endereco, onFalha: OnFalha = nada): Promise<void> {
  if (!dsUrl) return onFalha('Url não encontrada');
  const resultado = await abrirEndereco(dsUrl);
  if (resultado === 'semApp') onFalha();
  if (resultado === 'falhou') onFalha('Não foi possível abrir o link.');
}

const operacoes = {abrirLink, downloadSimples, download, baixarAbrirArquivo, abrirSomenteLink, downloadPost};

/** Downloads and links for the screens. */
export const useDownloadState = () => operacoes;
