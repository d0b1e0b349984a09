/*
 * Puts content into files, whether it comes from an address, base64, bytes or HTML. `files.place`
 * supplies the path, and each writer first makes the cache forget that path. Bytes go through
 * base64, so they share its writer. Downloads of the same name and address join while one is under
 * way.
 */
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
  /** Opens the file only once, even if several taps have waited for the same download. */
  open(): Promise<boolean>;
}

async function download({dsUrl, headers, fileName}: RemoteFile): Promise<DownloadedFile> {
  const savedPath = await files.place(fileName, async path => {
    // Has to precede the write, since the path is about to get new content and an older cache
    // entry would no longer describe it.
    await fileCache.forgetPath(path);
    await downloads.fetch({address: dsUrl, headers, path, title: fileName});
  });
  // Keeps the promise, not its result, so a second call made while the file is still opening joins
  // the first. A false result is kept as well.
  let opened: Promise<boolean> | undefined;
  return {path: savedPath, open: () => (opened ??= abrirArquivo(savedPath))};
}

/**
 * The session wrapper is outside the join, so each caller gets its own wrapper around the shared
 * download.
 */
export const baixarArquivo = (file: RemoteFile): Promise<DownloadedFile> =>
  withinSession(operations.join(`baixar ${file.fileName} de ${file.dsUrl}`, () => download(file)));

export const saveBase64 = (fileName: string, base64: string): Promise<string> =>
  files.place(fileName, async path => {
    await fileCache.forgetPath(path);
    await files.write(path, base64);
  });

export const savePdf = (fileName: string, html: string, options?: PlaceOptions): Promise<string> =>
  files.place(
    fileName,
    async path => {
      await fileCache.forgetPath(path);
      await pdf.write(path, html);
    },
    options,
  );

/**
 * Each byte becomes one character before encoding. 20,000 bytes take three rounds, of 8192, 8192
 * and 3616, as `subarray` stops at the end.
 */
export function saveBytes(fileName: string, bytes: Uint8Array): Promise<string> {
  let text = '';
  // In parts, because a function can't take as many arguments as a file has bytes.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return saveBase64(fileName, Base64Util.encode(text));
}
