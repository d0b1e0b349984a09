/*
 * Works out what the student has chosen for the module on offer. buscarEscolha joins the offered
 * period, the latest choice and the student's status into one Escolha, and situacaoDa sorts that,
 * together with the module of entry, into a single case.
 */
import type {MainApiClient} from '@/api/main/MainApi';
import type {LoadAnswer} from '@/core/basics/settle';
import {saysNone} from '@/core/http/saysNone';
import {isSameId} from '@/core/texts/isSameId';
import {toNullableBoolean} from '@/core/texts/values';
import {buscarPeriodoOfertado} from './buscarPeriodoOfertado';
import {isCedoDemais, type Modulo, numeroDoModulo, type PeriodoOfertado} from './modulos';

export interface Escolha {
  periodo?: PeriodoOfertado;
  flEscolheu: boolean;
  /** The latest choice, perhaps for an earlier period. */
  flImpressao: boolean;
  /** Whether the student has finished the course. */
  flConcluido: boolean;
}

type Situacao = 'cedoDemais' | 'semPeriodo' | 'primeiraEscolha' | 'troca' | 'concluido';

export function situacaoDa(
  {periodo, flEscolheu, flConcluido}: Escolha,
  ingresso: Modulo | undefined,
): Situacao {
  // The order decides: a period still to come counts as too early for a new student before it
  // counts as not open.
  if (isCedoDemais(ingresso, periodo)) return 'cedoDemais';
  if (!periodo?.flVigente) return 'semPeriodo';
  if (!flEscolheu) return 'primeiraEscolha';
  return flConcluido ? 'concluido' : 'troca';
}

export async function buscarEscolha(api: MainApiClient): Promise<LoadAnswer<Escolha>> {
  // Started before the wait for the period, so that both requests run side by side.
  const status = api.getStatusAluno();
  const ofertado = await buscarPeriodoOfertado(api);
  if (!ofertado.ok) return {ok: false};
  const [ultima, situacao] = await Promise.all([api.getUltimaEscolhaCartavia(), status]);
  // An answer that says there is none passes as no choice yet; another failure ends the load.
  if (!ultima.ok && !saysNone(ultima)) return {ok: false};
  const {anoSemestre, flImpressao} = (ultima.ok && ultima.data) || {};
  const periodo = ofertado.data;
  // If only the status failed, flConcluido is false for want of knowledge, hence the makeshift
  // mark.
  return {
    ok: true,
    data: {
      periodo,
      flEscolheu: Boolean(periodo) && isSameId(anoSemestre, periodo && numeroDoModulo(periodo)),
      flImpressao: toNullableBoolean(flImpressao) === true,
      flConcluido: situacao.ok && situacao.data?.situacaoAluno === 'Concluido',
    },
    isMakeshift: !situacao.ok,
  };
}
