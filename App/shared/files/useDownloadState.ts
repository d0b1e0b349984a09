import {NavigationContext} from '@react-navigation/native';
import {useContext, useMemo} from 'react';

import type {ToastRef} from '../toasts/toast';
import {baixarAbrirArquivo} from './baixarAbrirArquivo';
import {downloadNotices} from './downloadNotices';
import {downloadPost} from './downloadPost';
import {FileManager} from './FileManager';
import {numberForFileName} from './numberForFileName';
import {openAddress} from './openAddress';
import {useArquivoCacheService} from './useArquivoCacheService';

type Address = string | null | undefined;
/** Called when the download has ended, whether it succeeded or failed. After a failure `message` says why. */
type OnEnd = (message?: string) => void;
type OnFailure = (message?: string) => void;

const noop = () => {};

async function abrirSomenteLink(dsUrl: Address, onFailure: OnFailure = noop): Promise<void> {
  if (!dsUrl) return onFailure('Url não encontrada');
  const result = await openAddress(dsUrl);
  if (result === 'semApp') onFailure();
  if (result === 'falhou') onFailure('Não foi possível abrir o link.');
}

type Cache = ReturnType<typeof useArquivoCacheService>;

function createOperations({downloadViaCache}: Cache, isOnTop: () => boolean) {
  /**
   * Downloads a file and opens it. The promise resolves before the download has ended: `onFailure` and `onEnd` tell
   * the outcome.
   */
  async function downloadSimples(
    dsUrl: Address,
    fileName: string,
    onFailure: OnFailure = noop,
    onEnd: OnEnd = noop,
    onStart = noop,
  ): Promise<void> {
    if (!dsUrl) return onFailure('Link não encontrado');
    const downloadFile = () => {
      onStart();
      return new FileManager(fileName, isOnTop).downloadFileOrOpenLink(dsUrl, onFailure, onEnd);
    };
    const couldNotOpen = (message: string) => {
      onFailure(message);
      onEnd(message);
    };
    void downloadViaCache(dsUrl, downloadFile, couldNotOpen, () => onEnd());
  }

  /**
   * Downloads a file and opens it. Short notices tell the student when the download starts, succeeds or fails. The
   * promise resolves when the download has ended.
   */
  async function download(
    dsUrl: Address,
    extension: string,
    _flag = false,
    headers?: Record<string, string>,
    fileName = `${numberForFileName()}.${extension}`,
    toastRef?: ToastRef,
  ): Promise<void> {
    const notices = downloadNotices(toastRef);
    if (!dsUrl) return notices.noLink();
    notices.started();
    const downloadFile = async () => {
      const message = await new Promise<string | undefined>(onEnd => {
        const file = new FileManager(fileName, isOnTop);
        void file.pdfFetchSaveOrPreview(dsUrl, notices.message, onEnd, fileName, headers);
      });
      if (message) notices.failure();
      else notices.success();
    };
    await downloadViaCache(dsUrl, downloadFile, notices.failure);
  }

  async function abrirLink(
    dsUrl: Address,
    flDownload = false,
    fileName = 'arquivo',
    ...actions: [onFailure?: OnFailure, onEnd?: OnEnd, onStart?: () => void]
  ): Promise<void> {
    if (!dsUrl) return;
    if (flDownload) await downloadSimples(dsUrl, fileName, ...actions);
    else if ((await openAddress(dsUrl)) !== 'semApp') actions[1]?.();
  }

  return {
    abrirLink,
    downloadSimples,
    download,
    baixarAbrirArquivo: baixarAbrirArquivo.bind(null, isOnTop),
    abrirSomenteLink,
    downloadPost: downloadPost.bind(null, isOnTop),
  };
}

/**
 * The functions with which a screen downloads files and opens links.
 *
 * 1. If the phone still has the file from an earlier download, that copy is opened. Only `downloadPost` always asks
 *    the server.
 * 2. A downloaded file is saved in the phone's Downloads folder.
 * 3. After the download the file opens by itself, but only if the student is still on the screen that asked for the
 *    file.
 */
export function useDownloadState() {
  const navigation = useContext(NavigationContext);
  const cache = useArquivoCacheService();
  return useMemo(() => createOperations(cache, () => navigation?.isFocused() ?? true), [cache, navigation]);
}
