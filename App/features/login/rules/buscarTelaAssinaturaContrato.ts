import type {MainApiClient} from '@/api/main/MainApi';
import type {RouteName} from '@/core/navigation/routeTypes';
import {situacaoDoContrato} from '@/features/contracts/public/situacaoDoContrato';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/**
 * Gives the screen that opens when the student must sign the contract before using the app. If the student has
 * already signed, that is the screen that tells whether the guardian's signature is still missing. Otherwise, and
 * after a failed request, it is `telaPadrao`.
 */
export async function buscarTelaAssinaturaContrato(api: Api, telaPadrao: RouteName): Promise<RouteName> {
  const situacao = await situacaoDoContrato(api).catch(() => undefined);
  return situacao === 'assinado' || situacao === 'aguardando'
    ? 'DocumentosAssinaturaAguardandoScreen'
    : telaPadrao;
}
