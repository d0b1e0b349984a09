import type {ToastRef} from '../toasts/toast';
import {abrirArquivo} from './abrirArquivo';
import {arquivoCache} from './ArquivoCacheOldService';
import {avisosDe} from './avisos';
import {type ArquivoRemoto, baixarArquivo} from './gravarArquivo';
import {mensagemDe} from './mensagemDe';
import {permiteGravar} from './permiteGravar';
import {verificarDownload} from './verificarDownload';

const nada = () => {};

/** Settles at once: the actions and the notices tell the outcome. `onFim` runs at every end. */
export async function baixarAbrirArquivo(
  naTela: () => boolean,
  dsUrl: string | null | undefined,
  headers: Record<string, string> | null | undefined,
  nmArquivo: string,
  onFalha: (mensagem: string) => void = nada,
  onFim: () => void = nada,
  onAberto: () => void = nada,
  toastRef?: ToastRef,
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
    const arquivo = {dsUrl, headers: headers ?? undefined, nmArquivo};
    let caminho: string;
    try {
      const recusa = await buscarRecusa(arquivo);
      if (recusa) {
        onFim();
        avisos[recusa]();
        return;
      }
      caminho = await baixarArquivo(arquivo);
    } catch (error) {
      falhou(mensagemDe(error));
      return;
    }
    if (naTela() && (await abrirArquivo(caminho))) onAberto();
    else avisos.semVisualizador();
    onFim();
  };
  void arquivoCache.downloadViaCache(dsUrl, baixar, falhou, () => onFim());
}

/** Why the file can't be downloaded, if so. An address isn't checked after the student was asked for permission. */
async function buscarRecusa({dsUrl, headers}: ArquivoRemoto) {
  if (!(await permiteGravar({perguntar: false})))
    return (await permiteGravar()) ? undefined : ('semPermissao' as const);
  return (await verificarDownload(dsUrl, headers)) ? undefined : ('linkInvalido' as const);
}
