import type {MainApiClient} from '../../../api/main/MainApi';
import {instantOf} from '../../../core/dates/saoPaulo';
import type {RouteName} from '../../../core/navigation/routeTypes';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/**
 * Where the contract's rule leads: to the waiting screen while a sent contract has no answer yet, otherwise, and
 * after any failure, to `telaPadrao`.
 */
export async function buscarTelaAssinaturaContrato(api: Api, telaPadrao: RouteName): Promise<RouteName> {
  const flEspera = await isContratoEnviado(api).catch(() => false);
  return flEspera ? 'DocumentosAssinaturaAguardandoScreen' : telaPadrao;
}

async function isContratoEnviado(api: Api): Promise<boolean> {
  const documentacao = await api.getStatusDocumentacaoAssinatura();
  const status = documentacao.ok ? documentacao.data?.status : undefined;
  if (status !== 'Aguardando') return status === 'Assinado';
  const {ok, data} = await api.getDataExpiracaoAssinaturaContrato();
  return ok && Date.now() < instantOf(data?.dtExpiracao);
}
