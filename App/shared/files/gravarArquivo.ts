import {operations} from '../../core/hooks/operations';
import {downloads} from '../../core/platform/files/downloads';
import {files} from '../../core/platform/files/files';
import {pdf} from '../../core/platform/files/pdf';
import type {PlaceOptions} from '../../core/platform/files/placeFile';
import {nestaSessao} from '../../core/session/nestaSessao';
import {Base64Util} from '../../core/texts/Base64Util';
import {abrirArquivo} from './abrirArquivo';
import {arquivoCache} from './ArquivoCacheOldService';

export interface ArquivoRemoto {
  dsUrl: string;
  headers?: Record<string, string>;
  nmArquivo: string;
}

export interface ArquivoBaixado {
  caminho: string;
  /** Opens it once, however many taps have waited for it; tells each of them whether that worked. */
  abrir(): Promise<boolean>;
}

async function baixar({dsUrl, headers, nmArquivo}: ArquivoRemoto): Promise<ArquivoBaixado> {
  const caminho = await files.place(nmArquivo, async path => {
    await arquivoCache.esquecerCaminho(path);
    await downloads.fetch({address: dsUrl, headers, path, title: nmArquivo});
  });
  let aberto: Promise<boolean> | undefined;
  return {caminho, abrir: () => (aberto ??= abrirArquivo(caminho))};
}

/** The one way from an address to the phone's Downloads folder. A second tap joins the download that is under way. */
export const baixarArquivo = (arquivo: ArquivoRemoto): Promise<ArquivoBaixado> =>
  nestaSessao(operations.join(`baixar ${arquivo.nmArquivo} de ${arquivo.dsUrl}`, () => baixar(arquivo)));

/** Writes what is already here into that folder. */
export const gravarBase64 = (nmArquivo: string, base64: string): Promise<string> =>
  files.place(nmArquivo, async path => {
    await arquivoCache.esquecerCaminho(path);
    await files.write(path, base64);
  });

/** Prints an HTML page into such a file. */
export const gravarPdf = (nmArquivo: string, html: string, onde?: PlaceOptions): Promise<string> =>
  files.place(
    nmArquivo,
    async path => {
      await arquivoCache.esquecerCaminho(path);
      await pdf.write(path, html);
    },
    onde,
  );

export function gravarBytes(nmArquivo: string, bytes: Uint8Array): Promise<string> {
  let text = '';
  // All at once would be too many arguments.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return gravarBase64(nmArquivo, Base64Util.encode(text));
}
