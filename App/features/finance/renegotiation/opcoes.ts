import type {DadosRenegociacao} from '../../../api/ead/acordoOnlineTypes';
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

/** One way to pay the debt, as a card shows it. */
export interface OpcaoRenegociacao {
  index: number;
  letra: Sigla;
  titulo: string;
  /** One amount, two credit cards. */
  flDoisCartoes: boolean;
  valorOriginal: number;
  /** Not rounded: so it goes out in the proposal. */
  valorNegociado: number;
  descontoPercent: number;
  parcelas: string;
  /** The most instalments that the university grants. */
  qtParcelaConfig?: number;
}

interface Permitidas {
  flNuPay?: boolean;
  flDoisCartoes?: boolean;
}

/** In the order in which the cards stand. */
const MODELOS: Pick<OpcaoRenegociacao, 'index' | 'letra' | 'titulo' | 'flDoisCartoes'>[] = [
  {index: 1, letra: 'P', titulo: 'PIX', flDoisCartoes: false},
  {index: 7, letra: 'N', titulo: 'NuPay', flDoisCartoes: false},
  {index: 6, letra: 'BA', titulo: 'Boleto à vista', flDoisCartoes: false},
  {index: 4, letra: 'D', titulo: 'Cartão de débito', flDoisCartoes: false},
  {index: 2, letra: 'C', titulo: 'Cartão de crédito', flDoisCartoes: false},
  {index: 3, letra: 'C', titulo: '2 Cartões de crédito', flDoisCartoes: true},
  {index: 5, letra: 'B', titulo: 'Boleto parcelado', flDoisCartoes: false},
];

/** The conditions of a slip in one payment are those of the slip in instalments. */
export const siglaDasCondicoes = (letra: Sigla): Sigla => (letra === 'BA' ? 'B' : letra);

/** The ways to pay that this debt offers; none while an agreement awaits its payment. */
export function definirItensDaListagem(
  dados: DadosRenegociacao,
  {flNuPay = false, flDoisCartoes = false}: Permitidas = {},
): OpcaoRenegociacao[] {
  const {carteira, contemplacoes} = obterDadosCarteira(dados);
  if (!carteira || dados.atendimento_boleto_a_pagar?.has) return [];
  const daCarteira = dados.configuracoes?.[carteira.id];
  const configuracoes = porSigla<Configuracao>(
    daCarteira?.[TIPO_CONTEMPLACAO] ?? daCarteira ?? dados.configuracoes,
  );
  const porForma = new Map<string, Contemplacao>(
    Object.values(contemplacoes).map(contemplacao => [String(contemplacao.tipo_pagamento), contemplacao]),
  );
  const opcoes = MODELOS.flatMap(modelo => {
    const {letra} = modelo;
    const contemplacao = letra === 'BA' ? contemplacoes.B : porForma.get(letra);
    if (!contemplacao || (letra === 'N' && !flNuPay) || (modelo.flDoisCartoes && !flDoisCartoes)) return [];
    return {...modelo, ...valores(letra, contemplacao, configuracoes[siglaDasCondicoes(letra)] ?? {})};
  });
  // Where the amount is missing, an agreement would be over nothing.
  return opcoes.filter(({valorNegociado}) => centavos(valorNegociado) > 0);
}

function valores(letra: Sigla, contemplacao: Contemplacao, configuracao: Configuracao) {
  const {vl_pagar_vista, vl_pagar_parcelado, vl_desconto_porcentagem, ...mais} = contemplacao;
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
    // The university may word an option by itself.
    ...mais,
  };
}

function textoDasParcelas(letra: Sigla, quantidade?: number): string {
  if (letra === 'P' || letra === 'N') return 'À vista';
  return (letra === 'B' || letra === 'C') && quantidade ? `em até ${quantidade}x` : '';
}
