import type {AvaApiClient} from '../../../api/ava/AvaApi';
import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import {atMost} from '../../../core/dates/atMost';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {naSessao} from '../../../core/session/naSessao';
import {buscarAssinaturas} from './buscarAssinaturas';
import {CONTRATO} from './contrato';
import type {Contrato} from './lerContrato';
import {montarAssinatura, type Signatario} from './montarAssinatura';
import {textoDoStatus} from './textoDoStatus';

interface Assinatura {
  documento: DocumentoAssinatura;
  contrato: Contrato;
  signatario: Signatario;
  flMenor: boolean;
}

/** What was there before is worth no longer wait. */
const LEITURA_MS = 5000;

/** Nobody signs a contract twice, and no guardian gets two. */
export async function enviarAssinatura(
  main: MainApiClient,
  ava: AvaApiClient,
  {documento, contrato, signatario, flMenor}: Assinatura,
): Promise<Desfecho<string, string>> {
  const isCurrent = naSessao();
  const antes = await atMost(LEITURA_MS, buscarAssinaturas(main));
  if (!isCurrent()) return {fim: 'incerto'};
  return envioUnico({
    chave: 'assinatura do contrato',
    enviar: () =>
      ('base64' in contrato ? ava.postContratoBryNew : ava.postContratoBry)(
        montarAssinatura(signatario, flMenor),
      ),
    procurar: () => buscarAssinaturas(main),
    // Where that can't be read, the document itself tells of a first signature.
    antes: antes ?? (textoDoStatus(documento.status) === CONTRATO.status ? [] : undefined),
    // The service names the signed file.
    isAceito: ({ok, data}) => ok && typeof data === 'string' && data.endsWith('.pdf'),
  });
}
