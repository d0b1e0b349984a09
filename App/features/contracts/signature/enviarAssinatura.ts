import type {AvaApiClient} from '../../../api/ava/AvaApi';
import type {MainApiClient} from '../../../api/main/MainApi';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {buscarAssinaturas} from './buscarAssinaturas';
import type {Contrato} from './lerContrato';
import {montarAssinatura, type Signatario} from './montarAssinatura';

interface Assinatura {
  contrato: Contrato;
  signatario: Signatario;
  flMenor: boolean;
}

/** Nobody signs a contract twice, and no guardian gets two. */
export const enviarAssinatura = (
  main: MainApiClient,
  ava: AvaApiClient,
  {contrato, signatario, flMenor}: Assinatura,
): Promise<Desfecho<string, string>> =>
  envioUnico({
    chave: 'assinatura do contrato',
    enviar: () =>
      ('base64' in contrato ? ava.postContratoBryNew : ava.postContratoBry)(
        montarAssinatura(signatario, flMenor),
      ),
    procurar: () => buscarAssinaturas(main),
    // The service names the signed file.
    isAceito: ({ok, data}) => ok && typeof data === 'string' && data.endsWith('.pdf'),
  });
