import type {AvaApiClient} from '@/api/ava/AvaApi';
import type {DocumentoAssinatura} from '@/api/main/lyceum/documentosTypes';
import type {MainApiClient} from '@/api/main/MainApi';
import {atMost} from '@/core/basics/atMost';
import {type Outcome, sendOnce} from '@/core/http/sendOnce';
import {uncertainSubmissions} from '@/core/http/uncertainSubmissions';
import {captureSession} from '@/core/session/captureSession';
import type {Contrato} from './lerContrato';
import {montarAssinatura, type Signatario} from './montarAssinatura';
import {type Antes, antesPeloDocumento, houveAssinatura, lerAntes} from './novaAssinatura';

interface Assinatura {
  documento: DocumentoAssinatura;
  contrato: Contrato;
  signatario: Signatario;
  flMenor: boolean;
  /** The contract's state when the screen opened. */
  antes?: Antes;
}

const CHAVE = 'assinatura do contrato';
const LEITURA_MS = 5000;

export async function enviarAssinatura(
  main: MainApiClient,
  ava: AvaApiClient,
  {documento, contrato, signatario, flMenor, antes: aoAbrir}: Assinatura,
): Promise<Outcome<string, string>> {
  const isCurrent = captureSession();
  // After an uncertain attempt, the contract's state from before that attempt counts.
  const emDuvida = (await uncertainSubmissions()).read(CHAVE)?.antes;
  // An unsigned contract may have been signed on the university's website since the screen opened. With an
  // earlier signature the status "signed" would prove nothing.
  const flSemAssinatura = !emDuvida && aoAbrir?.length === 0;
  if (flSemAssinatura && (await atMost(LEITURA_MS, houveAssinatura(main, aoAbrir))))
    return {end: isCurrent() ? 'enviado' : 'incerto'};
  const lido = emDuvida ?? aoAbrir ?? (await atMost(LEITURA_MS, lerAntes(main)));
  const antes = lido ?? antesPeloDocumento(documento);
  if (!isCurrent()) return {end: 'incerto'};
  return sendOnce({
    key: CHAVE,
    send: () =>
      ('base64' in contrato ? ava.postContratoBryNew : ava.postContratoBry)(
        montarAssinatura(signatario, flMenor),
      ),
    findRecords: () => houveAssinatura(main, antes),
    recordsBefore: antes,
    // The signing service accepts a signature by answering with the name of the signed file.
    isAccepted: ({ok, data}) => ok && typeof data === 'string' && data.endsWith('.pdf'),
  });
}
