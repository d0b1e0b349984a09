import {operations} from '../../core/hooks/operations';
import type {Address} from '../../core/http/path';
import {sendRequest} from '../../core/http/sendRequest';
import {TRANSFER_SILENCE} from '../../core/platform/files/transferFailure';
import {keyValue} from '../../core/platform/storage/keyValue';
import {naSessao} from '../../core/session/naSessao';
import {gerarTokenKestraboniComDadosCadastrais} from './tokenKestraboni';

type Cabecalhos = Record<'Authorization' | 'lormi-espe', string>;

async function cabecalhosGuardados(): Promise<Cabecalhos> {
  const [token, espe] = await Promise.all(
    ['jwt_token_lormi', 'lormi_espe'].map(chave => keyValue.get(chave).catch(() => null)),
  );
  return {Authorization: `Bearer ${token ?? ''}`, 'lormi-espe': espe ?? ''};
}

/** One renewal serves all that were refused meanwhile, but no other student. */
const renovar = () =>
  operations.join('token da instituição irmã', () =>
    gerarTokenKestraboniComDadosCadastrais().catch(() => undefined),
  );

/**
 * Sends a request to the sister institution with the stored token and specialization. A refused token is renewed, and
 * the request repeated, once.
 */
export async function comTokenKestraboni<R extends {status?: number}>(
  enviar: (cabecalhos: Cabecalhos) => Promise<R>,
): Promise<R> {
  const isCurrent = naSessao();
  const levados = await cabecalhosGuardados();
  const isRecusado = ({Authorization}: Cabecalhos) => Authorization === levados.Authorization;

  const answer = await enviar(levados);
  if (answer.status !== 401 || !isCurrent()) return answer;
  // Another request may have got a new one meanwhile.
  if (isRecusado(await cabecalhosGuardados())) await renovar();
  const novos = await cabecalhosGuardados();
  return isRecusado(novos) || !isCurrent() ? answer : enviar(novos);
}

/** What the phone has to send along to download this address, and whether it is served so. Rejects without an answer. */
export async function conferirDownload(address: Address) {
  let headers: Cabecalhos | undefined;
  const {ok, status} = await comTokenKestraboni(cabecalhos => {
    headers = cabecalhos;
    return sendRequest({method: 'HEAD', address, headers: cabecalhos, timeout: TRANSFER_SILENCE});
  });
  if (status === undefined) throw new Error('No answer');
  return {headers, flConferido: ok};
}
