import type {AvaApiClient} from '@/api/ava/AvaApi';
import {instantOf} from '@/core/dates/saoPaulo';
import {saysNone} from '@/core/http/saysNone';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/**
 * Whether the guardian has signed the contract. Gives undefined if that can't be found out.
 *
 * The signing service is asked first. If it says that the contract isn't signed yet, the result is false. Any other
 * answer of the service may be an error message, so the contract's status in the academic system decides:
 *
 * 1. With the status "signed" the result is true.
 * 2. With any other status it is false, or undefined if the signing service couldn't be reached.
 * 3. If the academic system has no status, the service's answer "Assinado…" counts as signed.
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
 * The contract's state according to the signing service, for use if the academic system can't tell it. Gives
 * undefined if the guardian's time to sign is over or no deadline is set. With "aguardando" the student would keep
 * waiting for the guardian and could never send the contract again.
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
