/*
 * Gives a screen its operations for downloads and links. They are built around the cache and a
 * function that tells whether the screen has focus, so a slow download can check this when it
 * finishes. Some run a `FileManager` through the cache; others are functions of neighbouring
 * modules with the focus check already filled in.
 */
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
/** `message` is missing after a success. */
type OnEnd = (message?: string) => void;
type OnFailure = (message?: string) => void;

const noop = () => {};

/**
 * Success calls nothing. Without a suitable app `onFailure` gets no message, so the caller has to
 * cope with undefined.
 */
async function abrirSomenteLink(dsUrl: Address, onFailure: OnFailure = noop): Promise<void> {
  if (!dsUrl) return onFailure('Url não encontrada');
  const result = await openAddress(dsUrl);
  if (result === 'semApp') onFailure();
  if (result === 'falhou') onFailure('Não foi possível abrir o link.');
}

type Cache = ReturnType<typeof useArquivoCacheService>;

function createOperations({downloadViaCache}: Cache, isOnTop: () => boolean) {
  /** Resolves before the download has ended. */
  async function downloadSimples(
    dsUrl: Address,
    fileName: string,
    onFailure: OnFailure = noop,
    onEnd: OnEnd = noop,
    onStart = noop,
  ): Promise<void> {
    if (!dsUrl) return onFailure('Link não encontrado');
    // `onStart` sits in here so that it is called when the cache runs the download, not on the tap
    // itself.
    const downloadFile = () => {
      onStart();
      return new FileManager(fileName, isOnTop).downloadFileOrOpenLink(dsUrl, onFailure, onEnd);
    };
    // `onEnd` gets the message too, so a caller who listens only there can tell this from a
    // success.
    const couldNotOpen = (message: string) => {
      onFailure(message);
      onEnd(message);
    };
    void downloadViaCache(dsUrl, downloadFile, couldNotOpen, () => onEnd());
  }

  /** Resolves when the download has ended. */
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
      // Turns the `onEnd` callback into a promise, so that the cache and the caller of `download`
      // can wait for the real end.
      const message = await new Promise<string | undefined>(onEnd => {
        const file = new FileManager(fileName, isOnTop);
        void file.pdfFetchSaveOrPreview(dsUrl, notices.message, onEnd, fileName, headers);
      });
      // The message only decides which notice appears; its text isn't shown.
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
    // `actions` must keep the order of the last three parameters of `downloadSimples`: failure,
    // end, start.
    if (flDownload) await downloadSimples(dsUrl, fileName, ...actions);
    else if ((await openAddress(dsUrl)) !== 'semApp') actions[1]?.();
  }

  // `bind` fills in `isOnTop`, so screens pass only the remaining arguments.
  return {
    abrirLink,
    downloadSimples,
    download,
    baixarAbrirArquivo: baixarAbrirArquivo.bind(null, isOnTop),
    abrirSomenteLink,
    downloadPost: downloadPost.bind(null, isOnTop),
  };
}

/** A downloaded file opens by itself only if the student is still on the calling screen. */
export function useDownloadState() {
  // Reads the context directly because `useNavigation` throws outside a navigator; here such a
  // component counts as focused.
  const navigation = useContext(NavigationContext);
  const cache = useArquivoCacheService();
  // The object stays the same between renders while cache and navigation do, so it can serve as a
  // hook dependency. Focus is read when asked for, not at render time.
  return useMemo(() => createOperations(cache, () => navigation?.isFocused() ?? true), [cache, navigation]);
}
