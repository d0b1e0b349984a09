import type {DadosRenegociacao, PropostaRenegociacao} from '../../../api/ead/acordoOnlineTypes';
import {formatCurrency} from '../../../core/texts/formatCurrency';
import {centavos, emReais} from '../sums/centavos';
import {opcoesDeParcelamento, type PagamentoSimulado, simularPagamentos} from '../sums/parcelamento';
import {A_VISTA, type FormaDoAcordo, type Oferta, ofertaDoAcordo} from './ofertaDoAcordo';

/** How many instalments, 0 for none, with the words to choose it by. */
export interface OpcaoDeParcelas {
  value: number;
  label: string;
}

/** What the student has chosen for an agreement in instalments; without it the entry is the least one. */
export interface Escolha {
  /** As it was typed, with a point before the cents: "200.00". */
  entrada?: string;
  parcelas?: number;
}

export interface Acordo {
  oferta: Oferta;
  /** In reais: a number as the university works it out, or the typed text. */
  entrada: number | string;
  opcoes: OpcaoDeParcelas[];
  escolhida?: OpcaoDeParcelas;
  pagamentos: PagamentoSimulado[];
  /** Nothing is missing, and the entry is one that the university takes. */
  flCompleto: boolean;
  proposta: PropostaRenegociacao;
}

/** The agreement as it stands for this way to pay; nothing while the university offers none. */
export function prepararAcordo(
  dados: DadosRenegociacao,
  aba: FormaDoAcordo,
  escolha: Escolha = {},
): Acordo | undefined {
  const oferta = ofertaDoAcordo(dados, aba);
  if (!oferta) return undefined;
  // An emptied field is an entry of nothing.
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
      // The discount is in the amount already.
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

/** Without an entry that the university takes there are no instalments. */
function opcoesDe(oferta: Oferta, entrada: number | undefined): OpcaoDeParcelas[] {
  if (oferta.forma === A_VISTA) return [{value: 0, label: 'À Vista.'}];
  const opcoes = entrada === undefined ? [] : opcoesDeParcelamento({...oferta, entrada});
  if (!opcoes.length) return [{value: 0, label: 'Parcelamento não permitido.'}];
  return opcoes.map(({quantidade, parcela}) => ({
    value: quantidade,
    label: `${quantidade}x ${formatCurrency(emReais(parcela))}`,
  }));
}
