import {operations} from '@/core/hooks/operations';
import {downloads} from '@/core/platform/files/downloads';
import {files} from '@/core/platform/files/files';
import {pdf} from '@/core/platform/files/pdf';
import type {PlaceOptions} from '@/core/platform/files/placeFile';
import {withinSession} from '@/core/session/withinSession';
import {Base64Util} from '@/core/texts/Base64Util';
import {abrirArquivo} from './abrirArquivo';
import {fileCache} from './ArquivoCacheOldService';

export interface RemoteFile {
  dsUrl: string;
  headers?: Record<string, string>;
  fileName: string;
}

export interface DownloadedFile {
  path: string;
  /**
   * Opens the file and returns whether that worked. If several taps have waited for the same download, the file opens
   * only once, and each tap gets the result.
   */
  open(): Promise<boolean>;
}

async function download({dsUrl, headers, fileName}: RemoteFile): Promise<DownloadedFile> {
  const savedPath = await files.place(fileName, async path => {
    await fileCache.forgetPath(path);
    await downloads.fetch({address: dsUrl, headers, path, title: fileName});
  });
  let opened: Promise<boolean> | undefined;
  return {path: savedPath, open: () => (opened ??= abrirArquivo(savedPath))};
}

/**
 * Downloads a file to the phone's Downloads folder. All downloads of the app use this function. If the same file is
 * already being downloaded, a second call waits for that download.
 */
export const baixarArquivo = (file: RemoteFile): Promise<DownloadedFile> =>
  withinSession(operations.join(`baixar ${file.fileName} de ${file.dsUrl}`, () => download(file)));

/** Saves a file, given as base64, in the phone's Downloads folder. */
export const saveBase64 = (fileName: string, base64: string): Promise<string> =>
  files.place(fileName, async path => {
    await fileCache.forgetPath(path);
    await files.write(path, base64);
  });

/** Saves an HTML page as a PDF file in the phone's Downloads folder. */
export const savePdf = (fileName: string, html: string, options?: PlaceOptions): Promise<string> =>
  files.place(
    fileName,
    async path => {
      await fileCache.forgetPath(path);
      await pdf.write(path, html);
    },
    options,
  );

export function saveBytes(fileName: string, bytes: Uint8Array): Promise<string> {
  let text = '';
  // The bytes are converted in parts, because a function can't take as many arguments as a file has bytes.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return saveBase64(fileName, Base64Util.encode(text));
}
