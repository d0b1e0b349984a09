import type {AvaApiClient} from '../../../api/ava/AvaApi';
import {instantOf} from '../../../core/dates/saoPaulo';
import {saysNone} from '../../../core/http/saysNone';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/**
 * Whether the guardian has signed the contract that this student waits for; undefined if that can't be found out.
 *
 * 1. If the signing service says "not signed yet", the contract isn't signed.
 * 2. Any other answer of the service proves nothing: it has no guardian's signature for an adult's contract, and the
 *    text may be an error. So the academic system's status decides. If there is no status, the service's answer
 *    "Assinado…" means that the contract is signed.
 * 3. If the service doesn't answer, the academic system can only confirm a signature. Without one the result is
 *    undefined.
 */
export async function isAssinadoPeloResponsavel(ava: Ava, main: Main): Promise<boolean | undefined> {
  const {ok, data, problem} = await ava.consultaContratoAssinado();
  const resposta = ok ? semPontas(data) : '';
  if (NAO_ASSINADO.includes(resposta)) return false;
  const situacao = await situacaoDoContrato(main, resposta.startsWith('Assinado') ? 'assinado' : undefined);
  if (situacao === 'assinado') return true;
  return situacao && (ok || problem === 'UNEXPECTED_ANSWER') ? false : undefined;
}

/**
 * The contract's state according to the signing service, for when the academic system can't tell it. If the
 * guardian's time to sign is over or no deadline is set, the result is undefined: with "aguardando" the student could
 * never send the contract again.
 */
export async function situacaoNoServico(
  ava: Ava,
  main: Main,
): Promise<'aguardando' | 'assinado' | undefined> {
  const {ok, data} = await ava.consultaContratoAssinado();
  const resposta = ok ? semPontas(data) : '';
  if (resposta.startsWith('Assinado')) return 'assinado';
  if (!NAO_ASSINADO.includes(resposta)) return undefined;
  const prazo = await main.getDataExpiracaoAssinaturaContrato();
  const flVencido = prazo.ok && !(Date.now() < instantOf(prazo.data?.dtExpiracao));
  return flVencido || saysNone(prazo) ? undefined : 'aguardando';
}
