/*
 * Derives the terms on which a debt can be settled. `ofertaDoAcordo` picks an action, joins its
 * amounts with its conditions and lets `emParcelas` or `deUmaVez` work out the total and the range
 * of the first payment. The result is undefined if the data allow no offer.
 */
import type {AcaoInadimplentes, DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {recordsOf} from '@/core/basics/recordsOf';
import {type Configuracao, type Contemplacao, numero, TIPO_CONTEMPLACAO} from '../renegotiation/carteira';
import {centavos, comDesconto, emReais} from '../sums/centavos';
import {entradaMinima} from '../sums/parcelamento';

export const A_VISTA = 0;
export const PARCELADO = 1;
export type FormaDoAcordo = typeof A_VISTA | typeof PARCELADO;

type Condicoes = Contemplacao & Configuracao;

/** Amounts are whole centavos unless stated otherwise. */
export interface Oferta {
  acao: AcaoInadimplentes;
  /** `A_VISTA` also on the tab for instalments, if the debt is lower than the lowest allowed instalment. */
  forma: FormaDoAcordo;
  total: number;
  /** `entradaMinima` in reais. Not rounded if the debt is paid at once. */
  entrada: number;
  entradaMinima: number;
  entradaMaxima: number;
  parcelaMinima: number;
  quantidadeMaxima: number;
  diasAteVencer: number;
  /** In per cent. */
  descontoAVista: number;
}

export function ofertaDoAcordo(dados: DadosRenegociacao, aba: FormaDoAcordo): Oferta | undefined {
  // The first flagged action wins, even if a later one is flagged too.
  const acao = recordsOf(dados.acoes).find(({has_aparece_norvel}) => has_aparece_norvel);
  const contemplacao = acao && dados.contemplacoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  const configuracao = acao && dados.configuracoes?.[acao.id]?.[TIPO_CONTEMPLACAO];
  if (!contemplacao || !configuracao) return undefined;
  // Where both records hold the same field, the one from `configuracao` prevails.
  const condicoes: Condicoes = {...contemplacao, ...configuracao};
  // With a lowest instalment of 150, a debt of 120 can't be split, so it is offered in one payment
  // on either tab.
  const flParcela = centavos(condicoes.vl_parcela_min) <= centavos(condicoes.vl_pagar_parcelado);
  const valores = aba === PARCELADO && flParcela ? emParcelas(condicoes) : deUmaVez(condicoes);
  if (valores.total <= 0) return undefined;
  return {
    acao,
    ...valores,
    parcelaMinima: centavos(condicoes.vl_parcela_min),
    quantidadeMaxima: numero(condicoes.qt_parcela),
    diasAteVencer: numero(condicoes.qt_dias_vencimento),
    descontoAVista: numero(condicoes.pc_desconto_a_vista),
  };
}

function deUmaVez({vl_pagar_vista, pc_desconto_a_vista}: Condicoes) {
  const total = centavos(vl_pagar_vista);
  // 1200 less 15 per cent gives 1020. The result may hold fractions of a centavo: 999.99 less 7.5
  // per cent gives 924.99075.
  const entrada = comDesconto(numero(vl_pagar_vista), numero(pc_desconto_a_vista));
  return {forma: A_VISTA, total, entrada, entradaMinima: centavos(entrada), entradaMaxima: total} as const;
}

/**
 * The highest entry leaves room for one lowest instalment. For a debt of 1000 with an entry of 10
 * per cent and instalments from 150, the entry ranges from 100 to 850.
 */
function emParcelas({vl_pagar_parcelado, vl_parcela_min, pc_parcela_entrada}: Condicoes) {
  const total = centavos(vl_pagar_parcelado);
  const minima = entradaMinima(total, numero(pc_parcela_entrada));
  return {
    forma: PARCELADO,
    total,
    entrada: emReais(minima),
    entradaMinima: minima,
    entradaMaxima: total - centavos(vl_parcela_min),
  } as const;
}
