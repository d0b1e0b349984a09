import {raw} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {TRANSFER_SILENCE, transferFailure} from '../../core/platform/files/transferFailure';
import {abrirEndereco} from './abrirEndereco';
import {nestaSessao} from './nestaSessao';

const ARQUIVO = /application\/(octet-stream|pdf)/;

/**
 * Asks whether an address serves a file. Any other address is opened outside the app. Rejects, with a text for the
 * student, when nobody answers.
 */
export async function verificarDownload(
  dsUrl: string,
  headers?: Record<string, string>,
  tiposAceitos: readonly string[] = [],
): Promise<boolean> {
  const address = dsUrl.trim();
  const answer = await nestaSessao(
    sendRequest({method: 'HEAD', address: raw(address), headers, timeout: TRANSFER_SILENCE}),
  );
  if (answer.status === undefined)
    throw new Error(transferFailure[answer.problem === 'TIMEOUT_ERROR' ? 'silent' : 'failed']);
  const tipo = answer.headers?.['content-type']?.toLowerCase() ?? '';
  if (answer.ok && (ARQUIVO.test(tipo) || tiposAceitos.some(aceito => tipo.startsWith(aceito)))) return true;
  await abrirEndereco(address);
  return false;
}
