import type {MainApiClient} from '@/api/main/MainApi';
import {instantOf} from '@/core/dates/saoPaulo';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {saysNone} from '@/core/http/saysNone';
import {keptForStudent} from '@/core/session/keptForStudent';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

/** "vencido": the guardian's time to sign is over. "semPrazo": its end couldn't be read. */
type Situacao = 'assinar' | 'aguardando' | 'semPrazo' | 'vencido' | 'assinado';

const contada = toldAsDone<Situacao | undefined>();

const UM_DIA = 24 * 60 * 60 * 1000;
/** Outlasts `contada`, for students whose status the academic system doesn't give. */
const feitas = keptForStudent<{feita: Situacao}>('assinaturasDoContrato', UM_DIA);

/** No guardian signs that fast: until then the status "assinado" belongs to an earlier signature. */
const DO_RESPONSAVEL_MS = 5000;

export function contarAssinatura(feita: 'aguardando' | 'assinado'): void {
  const desde = Date.now() + DO_RESPONSAVEL_MS;
  contada.tell('contrato', lida => (lida === 'assinado' && Date.now() >= desde ? lida : feita));
  void feitas().then(guardadas => guardadas.keep('contrato', {feita}));
}

/** Some students never get a status ("semStatus"), even after signing. */
export async function lerSituacao(api: Api): Promise<Situacao | 'semStatus' | undefined> {
  const documentacao = await api.getStatusDocumentacaoAssinatura();
  if (saysNone(documentacao)) return 'semStatus';
  if (!documentacao.ok) return undefined;
  const status = documentacao.data?.status;
  if (status === 'Assinado') return 'assinado';
  if (status !== 'Aguardando') return 'assinar';
  const {ok, data} = await api.getDataExpiracaoAssinaturaContrato();
  if (!ok) return 'semPrazo';
  return Date.now() < instantOf(data?.dtExpiracao) ? 'aguardando' : 'vencido';
}

/** Includes a signature made in the app that the academic system doesn't show yet. */
export async function situacaoDoContrato(api: Api): Promise<Situacao | undefined> {
  const lida = await lerSituacao(api);
  const dita = lida === 'semStatus' ? undefined : lida;
  return contada.over(dita ?? (await feitas()).read('contrato')?.feita);
}
