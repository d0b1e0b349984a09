import type {Codigo, Texto} from '../types';

/** A campaign in which the university collects overdue debts, among them the student's. */
export interface AcaoInadimplentes {
  id: number;
  nome?: Texto;
  tipo?: Codigo | null;
  has_perdao_divida?: boolean | null;
  /** Whether the app offers this campaign to the student. */
  has_aparece_norvel?: boolean | null;
}

export interface DebitoNegociavel {
  cobranca?: Codigo | null;
  mes?: Codigo | null;
  ano?: Codigo | null;
  dt_vencimento?: Texto;
  vl_original?: number | null;
  vl_bolsa?: number | null;
  vl_juros?: number | null;
  vl_multa?: number | null;
  vl_total?: number | null;
  valor?: number | null;
  valorComDescontoAntecipado?: number | null;
  descricoes?: string[] | null;
}

/**
 * Amounts or conditions of a renegotiation. The outer key is the id of the debt-collection campaign. The inner key is
 * the server's number for the kind of offer; the app can only negotiate offers of kind "2". An offer can contain a
 * record for each way to pay, under a letter such as "P" for Pix.
 */
type PorAcao = Record<string, Record<string, object | null> | null>;

/** What a student owes and how it may be negotiated. */
export interface DadosRenegociacao {
  acoes?: AcaoInadimplentes[] | null;
  contemplacoes?: PorAcao | null;
  configuracoes?: PorAcao | null;
  aluno?: {email?: Texto; ra?: Texto; nome?: Texto} | null;
  boletos?: DebitoNegociavel[] | null;
  /** Tells whether the student still has to pay a bank slip from an earlier negotiation. */
  atendimento_boleto_a_pagar?: {has?: boolean | null; id?: Codigo | null} | null;
  atendimento_boleto_pago?: {has?: boolean | null} | null;
}

export interface PropostaRenegociacao {
  atendimento: '1';
  acao_inadimplentes: AcaoInadimplentes;
  observacao: '';
  retorno_data: null;
  retorno_periodo: null;
  pc_desconto_a_vista: number;
  vl_entrada: number | string;
  /** The amount that the second card pays, if the student pays with two cards. */
  vl_entrada2?: number | string | null;
  qt_parcela: number;
  enviar_email: boolean;
  email_copia: '';
  email_destino: string;
  forma_pagamento: number;
  tipo_pagamento?: string;
  tipo_atendimento: 1;
  opcao_boleto: 1;
  acao_inadimplentes_motivos_id: '';
}

export interface RespostaProposta {
  msg?: Texto;
  message?: Texto;
  errors?: {message?: Texto}[] | null;
  boleto?: {id?: Codigo | null}[] | null;
  /**
   * The numbers by which the university's contract system knows the new charges. A payment by card names the charge
   * by this number. `marelva2` is the charge for the second card and only exists if the student pays with two cards.
   */
  marelva?: Codigo | null;
  marelva2?: Codigo | null;
}
