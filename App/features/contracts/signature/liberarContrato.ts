/*
 * Deletes the access rules that demand the contract, stopping as soon as the session changes, and
 * logs the acceptance if the required deletions succeed.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import {screenEvents} from '@/core/log/screenEvents';
import {captureSession} from '@/core/session/captureSession';

type Api = Pick<MainApiClient, 'verificaStatusRegra' | 'deleteRegra'>;

const PRIMEIRO_ACESSO = 'PRIMEIRO_ACESSO_ASSINATURA_CONTRATO';
const REASSINATURA = 'REASSINATURA_CONTRATO';

const {logEvent} = screenEvents('REGRA ACESSO ACEITE CONTRATO');

export async function liberarContrato(api: Api, cdRegra = PRIMEIRO_ACESSO): Promise<void> {
  const isCurrent = captureSession();
  const {status} = await api.verificaStatusRegra(REASSINATURA);
  if (!isCurrent()) return;
  // The default cdRegra repeats PRIMEIRO_ACESSO; the Set below removes the duplicate, so it is
  // deleted once.
  const restantes = [...(status === 200 ? [REASSINATURA] : []), cdRegra, PRIMEIRO_ACESSO];
  let flLiberado = true;
  for (const regra of new Set(restantes)) {
    const {ok} = await api.deleteRegra(regra);
    if (!isCurrent()) return;
    // A failed deletion of REASSINATURA is tolerated; any other failure suppresses the log, though
    // the remaining rules are still tried.
    flLiberado &&= ok || regra === REASSINATURA;
  }
  if (flLiberado) void logEvent('ACEITOU', {itemTela: 'ACEITAR CONTRATO', tipoConteudo: 'REGRA DE ACESSO'});
}
