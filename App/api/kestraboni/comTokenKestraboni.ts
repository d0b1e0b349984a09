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

const renovar = () =>
  operations.join('token da instituição irmã', () =>
    gerarTokenKestraboniComDadosCadastrais().catch(() => undefined),
  );

export async function comTokenKestraboni<R extends {status?: number}>(
  enviar: (cabecalhos: Cabecalhos) => Promise<R>,
): Promise<R> {
  const isCurrent = captureSession();
  const levados = await cabecalhosGuardados();
  const isRecusado = ({Authorization}: Cabecalhos) => Authorization === levados.Authorization;

  const answer = await enviar(levados);
  if (answer.status !== 401 || !isCurrent()) return answer;
  // Another request may already have renewed the token.
  if (isRecusado(await cabecalhosGuardados())) await renovar();
  const novos = await cabecalhosGuardados();
  return isRecusado(novos) || !isCurrent() ? answer : enviar(novos);
}

/** A download can't renew an expired token, so a HEAD request does it first. Throws if no answer arrives. */
export async function conferirDownload(address: Address) {
  let headers: Cabecalhos | undefined;
  const {ok, status} = await comTokenKestraboni(cabecalhos => {
    headers = cabecalhos;
    return sendRequest({method: 'HEAD', address, headers: cabecalhos, timeout: TRANSFER_SILENCE});
  });
  if (status === undefined) throw new Error('No answer');
  return {headers, isChecked: ok};
}
