import type {Codigo, Texto} from '../types';

/** A collection action in which the student's debt is placed. */
export interface AcaoInadimplentes {
  id: number;
  nome?: Texto;
  tipo?: Codigo | null;
  has_perdao_divida?: boolean | null;
  /** It is offered in the app. */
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

/** By action, then by kind. Kind "2" holds one record, or one for each payment letter. */
type PorAcao = Record<string, Record<string, object | null> | null>;

/** What a student owes and how it may be negotiated. */
export interface DadosRenegociacao {
  acoes?: AcaoInadimplentes[] | null;
  contemplacoes?: PorAcao | null;
  configuracoes?: PorAcao | null;
  aluno?: {email?: Texto; ra?: Texto; nome?: Texto} | null;
  boletos?: DebitoNegociavel[] | null;
  /** A slip of an earlier negotiation awaits payment. */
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
  /** The second card's part of a payment with two cards. */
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
  /** Charge numbers in the contract system; the second is that of the second card. */
  marelva?: Codigo | null;
  marelva2?: Codigo | null;
}
