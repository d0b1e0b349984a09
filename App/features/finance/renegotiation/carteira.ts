import type {AcaoInadimplentes, DadosRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {isRegistro, registros} from '../../../core/http/registros';
import {readAmount} from '../../../core/texts/formatCurrency';
import type {Sigla} from './formasDePagamento';

/** Kind of contemplation that the app negotiates. */
export const TIPO_CONTEMPLACAO = '2';

type Valor = number | string | null;

/** What a way to pay costs. */
export interface Contemplacao {
  tipo_pagamento?: string | null;
  vl_pagar_vista?: Valor;
  vl_pagar_parcelado?: Valor;
  vl_desconto_porcentagem?: Valor;
}

/** On which conditions. */
export interface Configuracao {
  vl_parcela_min?: Valor;
  qt_parcela?: Valor;
  pc_parcela_entrada?: Valor;
  pc_desconto_a_vista?: Valor;
  qt_dias_vencimento?: Valor;
}

type PorSigla<T> = Partial<Record<Sigla, T>>;

export const numero = (valor: Valor | undefined): number =>
  (typeof valor === 'string' ? readAmount(valor) : valor) || 0;

/** The records of a map; it may hold single values of another flow beside them. */
export const porSigla = <T>(mapa: unknown): PorSigla<T> =>
  isRegistro(mapa)
    ? (Object.fromEntries(
        Object.entries(mapa as object).filter(([, valor]) => isRegistro(valor)),
      ) as PorSigla<T>)
    : {};

/** The collection action that the app offers: the last one, where there are several. */
export const acaoDaCarteira = ({acoes}: DadosRenegociacao): AcaoInadimplentes | undefined =>
  registros(acoes).findLast(({has_aparece_norvel}) => has_aparece_norvel);

/** That action with what it grants for each way to pay. */
export function obterDadosCarteira(dados: DadosRenegociacao) {
  const carteira = acaoDaCarteira(dados);
  const doTipo = (mapa: DadosRenegociacao['contemplacoes']) =>
    carteira && mapa?.[carteira.id]?.[TIPO_CONTEMPLACAO];
  return {
    carteira,
    carteiraId: carteira?.id,
    contemplacoes: porSigla<Contemplacao>(doTipo(dados.contemplacoes)),
    configuracoes: porSigla<Configuracao>(doTipo(dados.configuracoes)),
  };
}
