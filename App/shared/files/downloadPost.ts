import type {ApiResponse} from '../../core/http/types';
import {raw} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {fitsName, startOf} from '../../core/platform/files/fileStart';
import {transferFailure} from '../../core/platform/files/transferFailure';
import {formBody} from '../../core/http/formBody';
import {nestaSessao} from '../../core/session/nestaSessao';
import {avisosDe} from './avisos';
import {abrirArquivo} from './abrirArquivo';
import {gravarBytes} from './gravarArquivo';
import {mensagemDe} from './mensagemDe';
import {permiteGravar} from './permiteGravar';
import {SEM_PERMISSAO_ARMAZENAMENTO} from './textos';

type Resposta = ApiResponse<ArrayBuffer>;

export interface Formulario {
  dsUrl: string;
  /** Sent in this order. */
  campos: Record<string, unknown>;
  /** Of the document that comes back. */
  nmArquivo: string;
  /** Runs when a document has arrived. */
  onResposta?: (resposta: Resposta) => void;
  /** Runs when the answer is none: an error or its record, a page, or nothing at all. */
  onHtml?: () => void;
  /** Gets the text of any other failure; without it `onHtml` runs. */
  onFalha?: (mensagem: string) => void;
}

/** Sends a form whose answer is a document, saves that, and opens it while the screen that asked is still on top. */
export async function downloadPost(
  naTela: () => boolean,
  {dsUrl, campos, nmArquivo, onResposta, onHtml, onFalha = () => onHtml?.()}: Formulario,
): Promise<void> {
  let caminho: string;
  try {
    if (!(await permiteGravar())) throw new Error(SEM_PERMISSAO_ARMAZENAMENTO);
    const resposta = await nestaSessao(enviar(dsUrl, campos));
    const bytes = new Uint8Array((resposta.ok && resposta.data) || []);
    if (!fitsName(nmArquivo, startOf(bytes))) {
      onHtml?.();
      return;
    }
    onResposta?.(resposta);
    caminho = await gravarBytes(nmArquivo, bytes);
  } catch (error) {
    const mensagem = mensagemDe(error);
    console.log('Erro ao enviar FormData e baixar o arquivo:', mensagem);
    onFalha(mensagem);
    return;
  }
  if (!naTela() || !(await abrirArquivo(caminho))) avisosDe().semVisualizador();
}

async function enviar(dsUrl: string, campos: Record<string, unknown>): Promise<Resposta> {
  const resposta = await sendRequest({
    method: 'POST',
    address: raw(dsUrl),
    body: formBody(campos),
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    responseType: 'arraybuffer',
  });
  if (resposta.status === undefined) throw new Error(transferFailure.failed);
  return resposta;
}
