/*
 * Asks the signing service whether the guardian has signed, and falls back on the academic system
 * or the deadline where that answer isn't enough.
 */
import type {AvaApiClient} from '@/api/ava/AvaApi';
import {instantOf} from '@/core/dates/saoPaulo';
import {saysNone} from '@/core/http/saysNone';
import {situacaoDoContrato} from '../public/situacaoDoContrato';

type Ava = Pick<AvaApiClient, 'consultaContratoAssinado'>;
type Main = Parameters<typeof situacaoDoContrato>[0];

const NAO_ASSINADO = ['O arquivo ainda não foi assinado', 'O arquivo ainda nao foi assinado'];

/**
 * Trims spaces and full stops at both ends, so ' Assinado. ' becomes 'Assinado' and the exact
 * comparison with NAO_ASSINADO works.
 */
const semPontas = (texto = '') => texto.replace(/^[\s.]+|[\s.]+$/g, '');

/** An unknown text may be an error message, so the academic system decides then. */
export async function isAssinadoPeloResponsavel(ava: Ava, main: Main): Promise<boolean | undefined> {
  const {ok, data, problem} = await ava.consultaContratoAssinado();
  const resposta = ok ? semPontas(data) : '';
  if (NAO_ASSINADO.includes(resposta)) return false;
  if (resposta.startsWith('Assinado')) return true;
  const situacao = await situacaoDoContrato(main);
  if (situacao === 'assinado') return true;
  // False needs a known situation and a service that answered, even if unexpectedly. Otherwise the
  // result is undefined, meaning unknown.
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
  // The negated comparison matters: if the instant is NaN, "now < NaN" is false and the deadline
  // counts as passed.
  const flVencido = prazo.ok && !(Date.now() < instantOf(prazo.data?.dtExpiracao));
  return flVencido || saysNone(prazo) ? undefined : 'aguardando';
}
