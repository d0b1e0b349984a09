import type {AvaApiClient} from '../../../api/ava/AvaApi';
import {instantOf} from '../../../core/dates/saoPaulo';
import {saysNone} from '../../../core/http/saysNone';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/**
 * Whether the contract that this student waits for is signed; nothing where nobody can tell. Only "not yet" settles it:
 * an adult's contract has no guardian's signature, and whatever else comes may be an error. Then the documents tell, and
 * where they have no status "Assinado…" does; while the signing service doesn't answer, they can only tell that it is
 * signed.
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
 * How far the contract is where the academic system can't tell: the signing service knows what was sent to a guardian.
 * Nothing once the guardian's time is over, nor where there is no such date: it could never be sent again.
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
