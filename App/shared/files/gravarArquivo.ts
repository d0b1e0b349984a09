import {downloads} from '../../core/platform/files/downloads';
import {files} from '../../core/platform/files/files';
import {Base64Util} from '../../core/texts/Base64Util';
import {arquivoCache} from './ArquivoCacheOldService';
import {nestaSessao} from './nestaSessao';

export interface ArquivoRemoto {
  dsUrl: string;
  headers?: Record<string, string>;
  nmArquivo: string;
}

const emCurso = new Map<string, Promise<string>>();

/**
 * The one way from an address to the phone's Downloads folder. Resolves with the file's path there. A second tap
 * joins the download that is under way.
 */
export function baixarArquivo(arquivo: ArquivoRemoto): Promise<string> {
  const chave = JSON.stringify(arquivo);
  const download = emCurso.get(chave) ?? iniciar(arquivo).finally(() => emCurso.delete(chave));
  emCurso.set(chave, download);
  return nestaSessao(download);
}

const iniciar = ({dsUrl, headers, nmArquivo}: ArquivoRemoto) =>
  files.place(nmArquivo, async path => {
    await arquivoCache.esquecerCaminho(path);
    await downloads.fetch({address: dsUrl, headers, path, title: nmArquivo});
  });

/** Writes what is already here into that folder. */
export const gravarBase64 = (nmArquivo: string, base64: string): Promise<string> =>
  files.place(nmArquivo, async path => {
    await arquivoCache.esquecerCaminho(path);
    await files.write(path, base64);
  });

export function gravarBytes(nmArquivo: string, bytes: Uint8Array): Promise<string> {
  let text = '';
  // All at once would be too many arguments.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return gravarBase64(nmArquivo, Base64Util.encode(text));
}
