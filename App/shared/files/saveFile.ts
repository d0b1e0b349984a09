import {operations} from '../../core/hooks/operations';
import {downloads} from '../../core/platform/files/downloads';
import {files} from '../../core/platform/files/files';
import {pdf} from '../../core/platform/files/pdf';
import type {PlaceOptions} from '../../core/platform/files/placeFile';
import {withinSession} from '../../core/session/withinSession';
import {Base64Util} from '../../core/texts/Base64Util';
import {abrirArquivo} from './abrirArquivo';
import {fileCache} from './ArquivoCacheOldService';

export interface RemoteFile {
  dsUrl: string;
  headers?: Record<string, string>;
  fileName: string;
}

export interface DownloadedFile {
  path: string;
  /** Opens it once, however many taps have waited for it; tells each of them whether that worked. */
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

/** The one way from an address to the phone's Downloads folder. A second tap joins the download that is under way. */
export const baixarArquivo = (file: RemoteFile): Promise<DownloadedFile> =>
  withinSession(operations.join(`baixar ${file.fileName} de ${file.dsUrl}`, () => download(file)));

/** Writes what is already here into that folder. */
export const saveBase64 = (fileName: string, base64: string): Promise<string> =>
  files.place(fileName, async path => {
    await fileCache.forgetPath(path);
    await files.write(path, base64);
  });

/** Prints an HTML page into such a file. */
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
  // All at once would be too many arguments.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return saveBase64(fileName, Base64Util.encode(text));
}
