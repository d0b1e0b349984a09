import type {DadosRenegociacao, PropostaRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {formatCurrency} from '../../../core/texts/formatCurrency';
import {centavos, emReais} from '../sums/centavos';
import {opcoesDeParcelamento, type PagamentoSimulado, simularPagamentos} from '../sums/parcelamento';
import {A_VISTA, type FormaDoAcordo, type Oferta, ofertaDoAcordo} from './ofertaDoAcordo';

/** A number of instalments to choose, 0 for none, with the text that the student reads. */
export interface OpcaoDeParcelas {
  value: number;
  label: string;
}

/**
 * What the student has chosen for an agreement in instalments. While `entrada` is missing, the lowest allowed first
 * payment counts.
 */
export interface Escolha {
  /** The first payment as the student has typed it, such as "200.00". Empty if the student has cleared the field. */
  entrada?: string;
  parcelas?: number;
}

export interface Acordo {
  oferta: Oferta;
  /** The first payment in reais: a number if the university calculated it, text if the student typed it. */
  entrada: number | string;
  opcoes: OpcaoDeParcelas[];
  escolhida?: OpcaoDeParcelas;
  pagamentos: PagamentoSimulado[];
  /** The student has chosen everything, and the university accepts the first payment. */
  flCompleto: boolean;
  proposta: PropostaRenegociacao;
}

/** Combines the university's offer for this tab with the student's choices. Undefined if there is no offer. */
export function prepararAcordo(
  dados: DadosRenegociacao,
  aba: FormaDoAcordo,
  escolha: Escolha = {},
): Acordo | undefined {
  const oferta = ofertaDoAcordo(dados, aba);
  if (!oferta) return undefined;
  // A cleared field counts as R$ 0,00, not as the default amount.
  const entrada = escolha.entrada === '' ? '0.00' : (escolha.entrada ?? oferta.entrada);
  const emCentavos = centavos(entrada);
  const flEntradaAceita = emCentavos >= oferta.entradaMinima && emCentavos <= oferta.entradaMaxima;
  const opcoes = opcoesDe(oferta, flEntradaAceita ? emCentavos : undefined);
  const escolhida = aba === A_VISTA ? opcoes[0] : opcoes.find(({value}) => value === escolha.parcelas);
  const parcelas = escolhida?.value ?? 0;
  return {
    oferta,
    entrada,
    opcoes,
    escolhida,
    pagamentos: simularPagamentos({total: oferta.total, entrada: emCentavos}, parcelas, oferta.diasAteVencer),
    flCompleto: flEntradaAceita && Boolean(escolhida) && (parcelas > 0 || oferta.forma === A_VISTA),
    proposta: {
      atendimento: '1',
      acao_inadimplentes: oferta.acao,
      observacao: '',
      retorno_data: null,
      retorno_periodo: null,
      // Always 0, because `vl_entrada` already includes the discount.
      pc_desconto_a_vista: 0,
      vl_entrada: entrada,
      qt_parcela: parcelas,
      enviar_email: false,
      email_copia: '',
      email_destino: dados.aluno?.email || 'r',
      forma_pagamento: oferta.forma,
      tipo_atendimento: 1,
      opcao_boleto: 1,
      acao_inadimplentes_motivos_id: '',
    },
  };
}

/**
 * The numbers of instalments to choose from. `entrada` is undefined if the university doesn't accept the first
 * payment. Then there are none.
 */
function opcoesDe(oferta: Oferta, entrada: number | undefined): OpcaoDeParcelas[] {
  if (oferta.forma === A_VISTA) return [{value: 0, label: 'À Vista.'}];
  const opcoes = entrada === undefined ? [] : opcoesDeParcelamento({...oferta, entrada});
  if (!opcoes.length) return [{value: 0, label: 'Parcelamento não permitido.'}];
  return opcoes.map(({quantidade, parcela}) => ({
    value: quantidade,
    label: `${quantidade}x ${formatCurrency(emReais(parcela))}`,
  }));
}
