import type {MainApiClient} from '@/api/main/MainApi';
import {instantOf} from '@/core/dates/saoPaulo';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {saysNone} from '@/core/http/saysNone';
import {keptForStudent} from '@/core/session/keptForStudent';

type Api = Pick<MainApiClient, 'getStatusDocumentacaoAssinatura' | 'getDataExpiracaoAssinaturaContrato'>;

type Situacao = 'assinar' | 'aguardando' | 'semPrazo' | 'vencido' | 'assinado';

const contada = toldAsDone<Situacao | undefined>();

const UM_DIA = 24 * 60 * 60 * 1000;
/**
 * The student's last signature, kept on the phone for a day. It is used only if the academic system has no status for
 * the contract.
 */
const feitas = keptForStudent<{feita: Situacao}>('assinaturasDoContrato', UM_DIA);

/**
 * For this time after the student's signature the status "assinado" is ignored if the guardian must sign too. No
 * guardian signs within five seconds, so the server must still be giving the status of a contract that was signed
 * earlier.
 */
const DO_RESPONSAVEL_MS = 5000;

/**
 * Remembers that the student has just signed. `situacaoDoContrato` then gives "assinado", or "aguardando" if the
 * guardian still has to sign, until the academic system shows the signature too.
 */
export function contarAssinatura(feita: 'aguardando' | 'assinado'): void {
  const desde = Date.now() + DO_RESPONSAVEL_MS;
  contada.tell('contrato', lida => (lida === 'assinado' && Date.now() >= desde ? lida : feita));
  void feitas().then(guardadas => guardadas.keep('contrato', {feita}));
}

export const comAssinaturaContada = contada.over;

/**
 * Reads the contract's state from the academic system, without the signatures that the phone remembers. Gives
 * "semStatus" if the academic system has no status for this student. Some students never get one, even after signing.
 */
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
 * The state of the contract. It includes a signature made in the app that the academic system doesn't show yet.
 *
 * - "assinar": the student must sign.
 * - "aguardando": the guardian has got the contract and still has time to sign.
 * - "vencido": the guardian's time to sign is over.
 * - "semPrazo": the guardian has got the contract, but the deadline couldn't be read.
 * - "assinado": the contract is signed.
 * - undefined: the state couldn't be found out.
 *
 * @param semStatus the state to assume if the academic system has no status for this student.
 */
export async function situacaoDoContrato(api: Api, semStatus?: Situacao): Promise<Situacao | undefined> {
  const lida = await lerSituacao(api);
  const dita = lida === 'semStatus' ? semStatus : lida;
  return comAssinaturaContada(dita ?? (await feitas()).read('contrato')?.feita);
}
