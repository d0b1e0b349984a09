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
  /** The state of the contract when the screen opened, if it could be read. */
  antes?: Antes;
}

const CHAVE = 'assinatura do contrato';
/** The longest wait for the contract's earlier state, in milliseconds. After it the state counts as unknown. */
const LEITURA_MS = 5000;

/**
 * Sends the student's signature. The contract's state before the first attempt is compared with its state afterwards,
 * so that a student never signs the same contract twice and a guardian never gets two contracts.
 */
export async function enviarAssinatura(
  main: MainApiClient,
  ava: AvaApiClient,
  {documento, contrato, signatario, flMenor, antes: aoAbrir}: Assinatura,
): Promise<Outcome<string, string>> {
  const isCurrent = captureSession();
  // If it is unknown whether an earlier attempt has arrived, compares the contract with its state before that
  // attempt, to find out whether it has been signed since.
  const emDuvida = (await uncertainSubmissions()).read(CHAVE)?.antes;
  // If the contract was unsigned when the screen opened and is signed now, the student has signed on the university's
  // website meanwhile, and nothing is sent. For other contracts this isn't checked, because the status "signed" may
  // belong to an earlier signature.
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
