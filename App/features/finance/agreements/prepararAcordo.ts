import type {DadosRenegociacao, PropostaRenegociacao} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {centavos, emReais} from '../sums/centavos';
import {opcoesDeParcelamento, type PagamentoSimulado, simularPagamentos} from '../sums/parcelamento';
import {A_VISTA, type FormaDoAcordo, type Oferta, ofertaDoAcordo} from './ofertaDoAcordo';

/** `value` is 0 if the debt is paid at once or no instalments are allowed. */
export interface OpcaoDeParcelas {
  value: number;
  label: string;
}

/** Without `entrada`, the lowest allowed first payment is proposed. */
export interface Escolha {
  /** As typed, such as "200.00". Empty if the student has cleared the field. */
  entrada?: string;
  parcelas?: number;
}

export interface Acordo {
  oferta: Oferta;
  /** In reais: text if the student typed it, otherwise a number. */
  entrada: number | string;
  opcoes: OpcaoDeParcelas[];
  escolhida?: OpcaoDeParcelas;
  pagamentos: PagamentoSimulado[];
  flCompleto: boolean;
  proposta: PropostaRenegociacao;
}

export function prepararAcordo(
  dados: DadosRenegociacao,
  aba: FormaDoAcordo,
  escolha: Escolha = {},
): Acordo | undefined {
  const oferta = ofertaDoAcordo(dados, aba);
  if (!oferta) return undefined;
  // A cleared field means R$ 0,00, not the lowest allowed amount.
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
      // `vl_entrada` already includes any discount.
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

/** `entrada` is undefined if the university doesn't accept it. */
function opcoesDe(oferta: Oferta, entrada: number | undefined): OpcaoDeParcelas[] {
  if (oferta.forma === A_VISTA) return [{value: 0, label: 'À Vista.'}];
  const opcoes = entrada === undefined ? [] : opcoesDeParcelamento({...oferta, entrada});
  if (!opcoes.length) return [{value: 0, label: 'Parcelamento não permitido.'}];
  return opcoes.map(({quantidade, parcela}) => ({
    value: quantidade,
    label: `${quantidade}x ${formatCurrency(emReais(parcela))}`,
  }));
}
