import type {Codigo, Texto} from '../types';

export interface AcaoInadimplentes {
  id: number;
  nome?: Texto;
  tipo?: Codigo | null;
  has_perdao_divida?: boolean | null;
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

/** The first key is the id in `acoes`, the second the kind of offer, of which the app uses "2". */
type PorAcao = Record<string, Record<string, object | null> | null>;

export interface DadosRenegociacao {
  acoes?: AcaoInadimplentes[] | null;
  contemplacoes?: PorAcao | null;
  configuracoes?: PorAcao | null;
  aluno?: {email?: Texto; ra?: Texto; nome?: Texto} | null;
  boletos?: DebitoNegociavel[] | null;
  /** `id` is the number of an agreement that awaits payment. */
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
  /** What a second card pays. */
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
  /** The new charge's number for a payment by card; `marelva2` is that of a second card's charge. */
  marelva?: Codigo | null;
  marelva2?: Codigo | null;
}
