import {NavigationContext} from '@react-navigation/native';
import {useContext, useMemo} from 'react';

import type {ToastRef} from '../toasts/toast';
import {abrirEndereco} from './abrirEndereco';
import {avisosDe} from './avisos';
import {baixarAbrirArquivo} from './baixarAbrirArquivo';
import {downloadPost} from './downloadPost';
import {FileManager} from './FileManager';
import {horaArquivo} from './horaArquivo';
import {useArquivoCacheService} from './useArquivoCacheService';

type Endereco = string | null | undefined;
/** Runs at every end, with a text after a failure. */
type OnFim = (mensagem?: string) => void;
type OnFalha = (mensagem?: string) => void;

const nada = () => {};

async function abrirSomenteLink(dsUrl: Endereco, onFalha: OnFalha = nada): Promise<void> {
  if (!dsUrl) return onFalha('Url não encontrada');
  const resultado = await abrirEndereco(dsUrl);
  if (resultado === 'semApp') onFalha();
  if (resultado === 'falhou') onFalha('Não foi possível abrir o link.');
}

type Cache = ReturnType<typeof useArquivoCacheService>;

function criarOperacoes({downloadViaCache}: Cache, naTela: () => boolean) {
  /** Settles at once. */
  async function downloadSimples(
    dsUrl: Endereco,
    nmArquivo: string,
    onFalha: OnFalha = nada,
    onFim: OnFim = nada,
    onInicio = nada,
  ): Promise<void> {
    if (!dsUrl) return onFalha('Link não encontrado');
    const baixar = () => {
      onInicio();
      return new FileManager(nmArquivo, naTela).downloadFileOrOpenLink(dsUrl, onFalha, onFim);
    };
    const naoAbriu = (mensagem: string) => {
      onFalha(mensagem);
      onFim(mensagem);
    };
    void downloadViaCache(dsUrl, baixar, naoAbriu, () => onFim());
  }

  /** Tells the student of each step, and settles at the end. The flag has no effect. */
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
    const baixar = async () => {
      const mensagem = await new Promise<string | undefined>(onFim => {
        const arquivo = new FileManager(nmArquivo, naTela);
        void arquivo.pdfFetchSaveOrPreview(dsUrl, avisos.mensagem, onFim, nmArquivo, headers);
      });
      if (mensagem) avisos.falha();
      else avisos.sucesso();
    };
    await downloadViaCache(dsUrl, baixar, avisos.falha);
  }

  async function abrirLink(
    dsUrl: Endereco,
    flDownload = false,
    nmArquivo = 'arquivo',
    ...acoes: [onFalha?: OnFalha, onFim?: OnFim, onInicio?: () => void]
  ): Promise<void> {
    if (!dsUrl) return;
    if (flDownload) await downloadSimples(dsUrl, nmArquivo, ...acoes);
    else if ((await abrirEndereco(dsUrl)) !== 'semApp') acoes[1]?.();
  }

  return {
    abrirLink,
    downloadSimples,
    download,
    baixarAbrirArquivo: baixarAbrirArquivo.bind(null, naTela),
    abrirSomenteLink,
    downloadPost: downloadPost.bind(null, naTela),
  };
}

/** Downloads and links for the screens. A file that arrives late opens only while the screen is still on top. */
export function useDownloadState() {
  const navigation = useContext(NavigationContext);
  const cache = useArquivoCacheService();
  return useMemo(() => criarOperacoes(cache, () => navigation?.isFocused() ?? true), [cache, navigation]);
}
