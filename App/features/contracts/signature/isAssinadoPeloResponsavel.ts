import type {AvaApiClient} from '@/api/ava/AvaApi';
import {instantOf} from '@/core/dates/saoPaulo';
import {saysNone} from '@/core/http/saysNone';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/** Any answer but "not signed yet" may be an error message, so the academic system has the last word. */
export async function isAssinadoPeloResponsavel(ava: Ava, main: Main): Promise<boolean | undefined> {
  const {ok, data, problem} = await ava.consultaContratoAssinado();
  const resposta = ok ? semPontas(data) : '';
  if (NAO_ASSINADO.includes(resposta)) return false;
  const situacao = await situacaoDoContrato(main, resposta.startsWith('Assinado') ? 'assinado' : undefined);
  if (situacao === 'assinado') return true;
  return situacao && (ok || problem === 'UNEXPECTED_ANSWER') ? false : undefined;
}

/** Undefined after the deadline: with "aguardando" the student could never send the contract again. */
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
