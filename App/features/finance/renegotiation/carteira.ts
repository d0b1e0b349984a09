/*
 * Picks the one collection action whose offers the app may show and reads its amounts and
 * conditions out of loosely typed server data. The action's id and the kind of offer lead through
 * nested maps to entries keyed by payment letter. Single values between those entries are dropped,
 * and a missing level ends in an empty map instead of an error.
 */
import type {AcaoInadimplentes, DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {isRecord, recordsOf} from '@/core/basics/recordsOf';
import {readAmount} from '@/core/texts/formatCurrency';
import type {Sigla} from './formasDePagamento';

/** The kind of offer that the app negotiates. */
export const TIPO_CONTEMPLACAO = '2';

type Valor = number | string | null;

export interface Contemplacao {
  tipo_pagamento?: string | null;
  vl_pagar_vista?: Valor;
  vl_pagar_parcelado?: Valor;
  vl_desconto_porcentagem?: Valor;
}

export interface Configuracao {
  vl_parcela_min?: Valor;
  qt_parcela?: Valor;
  pc_parcela_entrada?: Valor;
  pc_desconto_a_vista?: Valor;
  qt_dias_vencimento?: Valor;
}

type PorSigla<T> = Partial<Record<Sigla, T>>;

/**
 * Missing, null and unreadable amounts all count as 0, so callers can calculate without checks of
 * their own.
 */
export const numero = (valor: Valor | undefined): number =>
  (typeof valor === 'string' ? readAmount(valor) : valor) || 0;

/** Some answers also contain single values, which aren't used here. */
export const porSigla = <T>(mapa: unknown): PorSigla<T> =>
  isRecord(mapa)
    ? Object.fromEntries(Object.entries(mapa as object).filter(([, valor]) => isRecord(valor)))
    : {};

/** If several campaigns are marked for the app, the last one counts. */
export const acaoDaCarteira = ({acoes}: DadosRenegociacao): AcaoInadimplentes | undefined =>
  recordsOf(acoes).findLast(({has_aparece_norvel}) => has_aparece_norvel);

export function obterDadosCarteira(dados: DadosRenegociacao) {
  const carteira = acaoDaCarteira(dados);
  // Gives undefined without an action or an entry for its id.
  const doTipo = (mapa: DadosRenegociacao['contemplacoes']) =>
    carteira && mapa?.[carteira.id]?.[TIPO_CONTEMPLACAO];
  return {
    carteira,
    carteiraId: carteira?.id,
    contemplacoes: porSigla<Contemplacao>(doTipo(dados.contemplacoes)),
    configuracoes: porSigla<Configuracao>(doTipo(dados.configuracoes)),
  };
}
