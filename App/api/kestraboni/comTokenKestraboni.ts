import {operations} from '@/core/hooks/operations';
import type {Address} from '@/core/http/path';
import {sendRequest} from '@/core/http/sendRequest';
import {TRANSFER_SILENCE} from '@/core/platform/files/transferFailure';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

type Cabecalhos = Record<'Authorization' | 'lormi-espe', string>;

async function cabecalhosGuardados(): Promise<Cabecalhos> {
  const [token, espe] = await Promise.all(
    ['jwt_token_lormi', 'lormi_espe'].map(chave => keyValue.get(chave).catch(() => null)),
  );
  return {Authorization: `Bearer ${token ?? ''}`, 'lormi-espe': espe ?? ''};
}

/**
 * Gets a new token of the sister institution. If several requests of a student are refused at the same time, they
 * share one new token.
 */
const renovar = () =>
  operations.join('token da instituição irmã', () =>
    gerarTokenKestraboniComDadosCadastrais().catch(() => undefined),
  );

/**
 * Sends a request to the sister institution. Its headers contain the stored token and, as `lormi-espe`, a code that
 * the app has read from this token. If the server answers 401, gets a new token and sends the request once more.
 */
export async function comTokenKestraboni<R extends {status?: number}>(
  enviar: (cabecalhos: Cabecalhos) => Promise<R>,
): Promise<R> {
  const isCurrent = captureSession();
  const levados = await cabecalhosGuardados();
  const isRecusado = ({Authorization}: Cabecalhos) => Authorization === levados.Authorization;

  const answer = await enviar(levados);
  if (answer.status !== 401 || !isCurrent()) return answer;
  // Renews the token only if the refused one is still stored. If not, another request has already renewed it.
  if (isRecusado(await cabecalhosGuardados())) await renovar();
  const novos = await cabecalhosGuardados();
  return isRecusado(novos) || !isCurrent() ? answer : enviar(novos);
}

/**
 * Prepares the download of a file from the sister institution. A download can't renew an expired token by itself. So
 * this function first sends a HEAD request, which renews the token if necessary, and gives the headers for the
 * download. `isChecked` tells whether the server accepted them. Throws if no answer arrives.
 */
export async function conferirDownload(address: Address) {
  let headers: Cabecalhos | undefined;
  const {ok, status} = await comTokenKestraboni(cabecalhos => {
    headers = cabecalhos;
    return sendRequest({method: 'HEAD', address, headers: cabecalhos, timeout: TRANSFER_SILENCE});
  });
  if (status === undefined) throw new Error('No answer');
  return {headers, isChecked: ok};
}
