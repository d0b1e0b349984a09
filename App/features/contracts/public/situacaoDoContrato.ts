import type {MainApiClient} from '../../../api/main/MainApi';
import {instantOf} from '../../../core/dates/saoPaulo';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/**
 * How far the contract is: "aguardando" while the guardian has time to sign it, "vencido" once the time is over.
 * "semPrazo": it was sent, and nobody knows for how long. Nothing when the server doesn't say.
 */
export async function situacaoDoContrato(
  api: Api,
): Promise<'assinar' | 'aguardando' | 'semPrazo' | 'vencido' | 'assinado' | undefined> {
  const documentacao = await api.getStatusDocumentacaoAssinatura();
  if (!documentacao.ok) return undefined;
  const status = documentacao.data?.status;
  if (status === 'Assinado') return 'assinado';
  if (status !== 'Aguardando') return 'assinar';
  const {ok, data} = await api.getDataExpiracaoAssinaturaContrato();
  if (!ok) return 'semPrazo';
  return Date.now() < instantOf(data?.dtExpiracao) ? 'aguardando' : 'vencido';
}
