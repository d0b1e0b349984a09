import type {MainApiClient} from '../../../api/main/MainApi';
import type {RouteName} from '../../../core/navigation/routeTypes';
import {situacaoDoContrato} from '../../contracts/public/situacaoDoContrato';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/**
 * Gives the screen that the access rule for the contract opens. If the contract is signed or waits for the guardian's
 * signature, that is the waiting screen. Otherwise, and after a failed request, it is `telaPadrao`.
 */
export async function buscarTelaAssinaturaContrato(api: Api, telaPadrao: RouteName): Promise<RouteName> {
  const situacao = await situacaoDoContrato(api).catch(() => undefined);
  return situacao === 'assinado' || situacao === 'aguardando'
    ? 'DocumentosAssinaturaAguardandoScreen'
    : telaPadrao;
}
