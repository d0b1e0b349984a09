import type {MainApiClient} from '@/api/main/MainApi';
import type {RouteName} from '@/core/navigation/routeTypes';
import {situacaoDoContrato} from '@/features/contracts/public/situacaoDoContrato';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

export async function buscarTelaAssinaturaContrato(api: Api, telaPadrao: RouteName): Promise<RouteName> {
  const situacao = await situacaoDoContrato(api).catch(() => undefined);
  // After the student's signature this screen tells whether the guardian's is still missing.
  return situacao === 'assinado' || situacao === 'aguardando'
    ? 'DocumentosAssinaturaAguardandoScreen'
    : telaPadrao;
}
