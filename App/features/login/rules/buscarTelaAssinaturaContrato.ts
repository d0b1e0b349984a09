import type {MainApiClient} from '../../../api/main/MainApi';
import type {RouteName} from '../../../core/navigation/routeTypes';
import {situacaoDoContrato} from '../../contracts/public/situacaoDoContrato';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/**
 * Where the contract's rule leads: to the waiting screen while a sent contract has no answer yet, otherwise, and
 * after any failure, to `telaPadrao`.
 */
export async function buscarTelaAssinaturaContrato(api: Api, telaPadrao: RouteName): Promise<RouteName> {
  const situacao = await situacaoDoContrato(api).catch(() => undefined);
  return situacao === 'assinado' || situacao === 'aguardando'
    ? 'DocumentosAssinaturaAguardandoScreen'
    : telaPadrao;
}
