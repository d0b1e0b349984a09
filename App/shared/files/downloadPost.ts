import type {ApiResponse} from '../../core/http/types';
import {sendRequest} from '../../core/http/sendRequest';
import {transferFailure} from '../../core/platform/files/transferFailure';
import {formBody} from '../../core/http/formBody';
import {avisosDe} from './avisos';
import {abrirArquivo} from './abrirArquivo';
import {gravarBytes} from './gravarArquivo';
import {mensagemDe} from './mensagemDe';
import {nestaSessao} from './nestaSessao';
import {permiteGravar} from './permiteGravar';
import {SEM_PERMISSAO_ARMAZENAMENTO} from './textos';

type Resposta = ApiResponse<ArrayBuffer>;

const comecaComoPdf = (bytes: Uint8Array) => String.fromCharCode(...bytes.subarray(0, 4)) === '%PDF';

const isPagina = ({headers}: Resposta) => /^\s*text\/html\s*(;|$)/i.test(headers?.['content-type'] ?? '');

/**
 * Sends a form whose answer is a document, saves that and opens it.
 *
 * @param naTela tells whether the screen that asked is still on top; elsewhere no document opens
 * @param onResposta runs when a document has arrived
 * @param onHtml runs when the answer is none: an error, or a page
 * @param flArquivo takes a page for a document too
 * @param onFalha gets the text of any other failure; without it `onHtml` runs
 */
export async function downloadPost(
  naTela: () => boolean,
  nmArquivo: string,
  dsUrl: string,
  campos: Record<string, unknown>,
  onResposta?: (resposta: Resposta) => void,
  onHtml?: () => void,
  flArquivo = false,
  onFalha: (mensagem: string) => void = () => onHtml?.(),
): Promise<void> {
  let caminho: string;
  try {
    if (!(await permiteGravar())) throw new Error(SEM_PERMISSAO_ARMAZENAMENTO);
    const resposta = await nestaSessao(enviar(dsUrl, campos));
    const bytes = new Uint8Array(resposta.data ?? []);
    if (!resposta.ok || (isPagina(resposta) && !flArquivo && !comecaComoPdf(bytes))) {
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
  const resposta = await sendRequest<ArrayBuffer>({
    method: 'POST',
    address: dsUrl,
    body: formBody(campos),
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    responseType: 'arraybuffer',
  });
  if (resposta.status === undefined) throw new Error(transferFailure.failed);
  return resposta;
}
