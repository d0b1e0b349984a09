/*
 * Builds the request that asks the server for an agreement, from the debt data and the student's
 * choice. The action and its conditions come from the same lookup that fills the option list, so
 * both rest on the same action. For options with a fixed amount, escolhaDaOpcao supplies the entry
 * and the number of instalments.
 */
import type {DadosRenegociacao, PropostaRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {numero, obterDadosCarteira} from './carteira';
import {type FormaDePagamento, FORMAS_PAGAMENTO, SiglasFormasPagamentoConstant} from './formasDePagamento';
import {type OpcaoRenegociacao, siglaDasCondicoes} from './opcoes';

interface Escolha {
  forma: FormaDePagamento;
  entrada: number | string;
  /** The amount that the second card pays. */
  entrada2?: string;
  parcelas: number;
  enviarEmail: boolean;
}

export function montarProposta(
  dados: DadosRenegociacao,
  {forma, entrada, entrada2, parcelas, enviarEmail}: Escolha,
): PropostaRenegociacao | undefined {
  const {carteira, configuracoes} = obterDadosCarteira(dados);
  // Without an action marked for the app there is nothing to propose, and the caller gets
  // undefined.
  if (!carteira) return undefined;
  // Only these five fields of the action are sent, whatever else it holds.
  const {id, nome, tipo, has_perdao_divida, has_aparece_norvel} = carteira;
  // For 'BA' the proposal keeps its own letter and code; only the discount is looked up under 'B'.
  const tipo_pagamento = SiglasFormasPagamentoConstant[forma];
  return {
    atendimento: '1',
    acao_inadimplentes: {id, nome, tipo, has_perdao_divida, has_aparece_norvel},
    observacao: '',
    retorno_data: null,
    retorno_periodo: null,
    pc_desconto_a_vista: numero(configuracoes[siglaDasCondicoes(tipo_pagamento)]?.pc_desconto_a_vista),
    vl_entrada: entrada,
    vl_entrada2: entrada2 ?? null,
    qt_parcela: parcelas,
    enviar_email: enviarEmail,
    email_copia: '',
    // The back end expects "r" if the student has no e-mail address.
    email_destino: dados.aluno?.email || 'r',
    forma_pagamento: FORMAS_PAGAMENTO[forma],
    tipo_pagamento,
    tipo_atendimento: 1,
    opcao_boleto: 1,
    acao_inadimplentes_motivos_id: '',
  };
}

/** Not for a slip in instalments, whose values the student chooses. */
export const escolhaDaOpcao = ({letra, valorNegociado, qtParcelaConfig = 1}: OpcaoRenegociacao) => ({
  entrada: valorNegociado,
  parcelas: letra === 'C' ? qtParcelaConfig : 1,
});
