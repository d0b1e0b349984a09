import type {MainApiClient} from '../../../api/main/MainApi';
import {instantOf} from '../../../core/dates/saoPaulo';
import {toldAsDone} from '../../../core/hooks/toldAsDone';
import {saysNone} from '../../../core/http/saysNone';
import {keptForStudent} from '../../../core/session/keptForStudent';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

type Situacao = 'assinar' | 'aguardando' | 'semPrazo' | 'vencido' | 'assinado';

const contada = toldAsDone<Situacao | undefined>();

const UM_DIA = 24 * 60 * 60 * 1000;
/** While the academic system doesn't say, the phone tells, as long as the contract's rule goes on asking. */
const feitas = keptForStudent<{feita: Situacao}>('assinaturasDoContrato', UM_DIA);

/** No guardian signs sooner: until then a signed contract is the one before. */
const DO_RESPONSAVEL_MS = 5000;

/** Has the contract stand as signed, or as sent to the guardian, until the academic system knows of it too. */
export function contarAssinatura(feita: 'aguardando' | 'assinado'): void {
  const desde = Date.now() + DO_RESPONSAVEL_MS;
  contada.tell('contrato', lida => (lida === 'assinado' && Date.now() >= desde ? lida : feita));
  void feitas().then(guardadas => guardadas.keep('contrato', {feita}));
}

export const comAssinaturaContada = contada.over;

/** What the academic system itself knows. Of some students it has no status at all, whatever they sign: "semStatus". */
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

/**
 * How far the contract is: "aguardando" while the guardian has time to sign it, "vencido" once the time is over.
 * "semPrazo": it was sent, and nobody knows for how long. Nothing when nobody can tell. `semStatus` is what others say
 * of a contract that has no status.
 */
export async function situacaoDoContrato(api: Api, semStatus?: Situacao): Promise<Situacao | undefined> {
  const lida = await lerSituacao(api);
  const dita = lida === 'semStatus' ? semStatus : lida;
  return comAssinaturaContada(dita ?? (await feitas()).read('contrato')?.feita);
}
