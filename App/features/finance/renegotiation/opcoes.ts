/*
 * Turns the debt data into the list of payment options that the student can open. Each model row
 * is joined with the offer for its letter and with the conditions for that letter, then gets its
 * amounts and texts. Rows without an offer, without permission or without a positive amount drop
 * out. The list is empty while an earlier agreement awaits payment.
 */
import type {DadosRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {centavos, comDesconto} from '../sums/centavos';
import {
  type Configuracao,
  type Contemplacao,
  numero,
  obterDadosCarteira,
  porSigla,
  TIPO_CONTEMPLACAO,
} from './carteira';
import type {Sigla} from './formasDePagamento';

export interface OpcaoRenegociacao {
  index: number;
  letra: Sigla;
  titulo: string;
  flDoisCartoes: boolean;
  valorOriginal: number;
  /** After the discount, and not rounded, because the proposal is sent with the exact value. */
  valorNegociado: number;
  descontoPercent: number;
  parcelas: string;
  qtParcelaConfig?: number;
}

interface Permitidas {
  flNuPay?: boolean;
  flDoisCartoes?: boolean;
}

/** In the order in which the student sees them. `index` only tells them apart. */
const MODELOS: Pick<OpcaoRenegociacao, 'index' | 'letra' | 'titulo' | 'flDoisCartoes'>[] = [
  {index: 1, letra: 'P', titulo: 'PIX', flDoisCartoes: false},
  {index: 7, letra: 'N', titulo: 'NuPay', flDoisCartoes: false},
  {index: 6, letra: 'BA', titulo: 'Boleto à vista', flDoisCartoes: false},
  {index: 4, letra: 'D', titulo: 'Cartão de débito', flDoisCartoes: false},
  {index: 2, letra: 'C', titulo: 'Cartão de crédito', flDoisCartoes: false},
  {index: 3, letra: 'C', titulo: '2 Cartões de crédito', flDoisCartoes: true},
  {index: 5, letra: 'B', titulo: 'Boleto parcelado', flDoisCartoes: false},
];

/** A slip in one payment ("BA") has the same conditions as a slip in instalments ("B"). */
export const siglaDasCondicoes = (letra: Sigla): Sigla => (letra === 'BA' ? 'B' : letra);

export function definirItensDaListagem(
  dados: DadosRenegociacao,
  {flNuPay = false, flDoisCartoes = false}: Permitidas = {},
): OpcaoRenegociacao[] {
  const {carteira, contemplacoes} = obterDadosCarteira(dados);
  if (!carteira || dados.atendimento_boleto_a_pagar?.has) return [];
  const daCarteira = dados.configuracoes?.[carteira.id];
  // The conditions may lie under the kind of offer, directly under the action, or at the top
  // level, and the most specific level found is used. porSigla then keeps the entries that are
  // records.
  const configuracoes = porSigla<Configuracao>(
    daCarteira?.[TIPO_CONTEMPLACAO] ?? daCarteira ?? dados.configuracoes,
  );
  // Keyed by the payment type inside each entry, not by the entry's key in the map. If two entries
  // name the same type, the later one replaces the earlier.
  const porForma = new Map<string, Contemplacao>(
    Object.values(contemplacoes).map(contemplacao => [String(contemplacao.tipo_pagamento), contemplacao]),
  );
  const opcoes = MODELOS.flatMap(modelo => {
    const {letra} = modelo;
    // The slip in one payment shares the offer of "B" but uses its cash amount: 900 less 5% gives
    // 855, while "B" itself stays at 1000.
    const contemplacao = letra === 'BA' ? contemplacoes.B : porForma.get(letra);
    if (!contemplacao || (letra === 'N' && !flNuPay) || (modelo.flDoisCartoes && !flDoisCartoes)) return [];
    return {...modelo, ...valores(letra, contemplacao, configuracoes[siglaDasCondicoes(letra)] ?? {})};
  });
  // Otherwise the student could make an agreement about R$ 0,00.
  return opcoes.filter(({valorNegociado}) => centavos(valorNegociado) > 0);
}

/**
 * The discount that lowers the amount comes from the conditions, but the percentage shown comes
 * from the offer, so the two can differ.
 */
function valores(letra: Sigla, contemplacao: Contemplacao, configuracao: Configuracao) {
  const {vl_pagar_vista, vl_pagar_parcelado, vl_desconto_porcentagem, ...mais} = contemplacao;
  // 0 becomes undefined, so no "em até 0x" appears and later defaults can apply.
  const qtParcelaConfig = numero(configuracao.qt_parcela) || undefined;
  const flParcelado = letra === 'B';
  return {
    valorOriginal: numero(vl_pagar_parcelado),
    valorNegociado: flParcelado
      ? numero(vl_pagar_parcelado)
      : comDesconto(numero(vl_pagar_vista), numero(configuracao.pc_desconto_a_vista)),
    descontoPercent: flParcelado ? 0 : numero(vl_desconto_porcentagem),
    parcelas: textoDasParcelas(letra, qtParcelaConfig),
    qtParcelaConfig,
    // The server's own texts for an option, if it sends any.
    ...mais,
  };
}

function textoDasParcelas(letra: Sigla, quantidade?: number): string {
  if (letra === 'P' || letra === 'N') return 'À vista';
  return (letra === 'B' || letra === 'C') && quantidade ? `em até ${quantidade}x` : '';
}
