import type {AvaApiClient} from '../../../api/ava/AvaApi';
import type {DocumentoAssinatura} from '../../../api/main/lyceum/documentosTypes';
import type {MainApiClient} from '../../../api/main/MainApi';
import {atMost} from '../../../core/hooks/atMost';
import {enviosIncertos} from '../../../core/http/enviosIncertos';
import {type Desfecho, envioUnico} from '../../../core/http/envioUnico';
import {naSessao} from '../../../core/session/naSessao';
import type {Contrato} from './lerContrato';
import {montarAssinatura, type Signatario} from './montarAssinatura';
import {type Antes, antesPeloDocumento, houveAssinatura, lerAntes} from './novaAssinatura';

interface Assinatura {
  documento: DocumentoAssinatura;
  contrato: Contrato;
  signatario: Signatario;
  flMenor: boolean;
  /** What the contract was like when the screen opened, where that could be read. */
  antes?: Antes;
}

const CHAVE = 'assinatura do contrato';
/** What was there before is worth no longer wait. */
const LEITURA_MS = 5000;

/** Nobody signs a contract twice, and no guardian gets two. */
export async function enviarAssinatura(
  main: MainApiClient,
  ava: AvaApiClient,
  {documento, contrato, signatario, flMenor, antes: aoAbrir}: Assinatura,
): Promise<Desfecho<string, string>> {
  const isCurrent = naSessao();
  // A try that is still in doubt is compared with what was there before it.
  const emDuvida = (await enviosIncertos()).ler(CHAVE)?.antes;
  // The student may have signed on the university's website since the screen opened. Only the status tells of it: a
  // history also grows by other events, and then nothing would be signed.
  const flSemAssinatura = !emDuvida && aoAbrir?.length === 0;
  if (flSemAssinatura && (await atMost(LEITURA_MS, houveAssinatura(main, aoAbrir))))
    return {fim: isCurrent() ? 'enviado' : 'incerto'};
  const lido = emDuvida ?? aoAbrir ?? (await atMost(LEITURA_MS, lerAntes(main)));
  const antes = lido ?? antesPeloDocumento(documento);
  if (!isCurrent()) return {fim: 'incerto'};
  return envioUnico({
    chave: CHAVE,
    enviar: () =>
      ('base64' in contrato ? ava.postContratoBryNew : ava.postContratoBry)(
        montarAssinatura(signatario, flMenor),
      ),
    procurar: () => houveAssinatura(main, antes),
    antes,
    // The service names the signed file.
    isAceito: ({ok, data}) => ok && typeof data === 'string' && data.endsWith('.pdf'),
  });
}
