import type {Codigo, Texto} from '../../types';

/** A charge that the student still has to pay, or a payment that the student has made. */
export interface Cobranca {
  id?: Codigo | null;
  boleto?: Codigo | null;
  cobranca?: Codigo | null;
  nosso_numero?: Codigo | null;
  /** 1 "Mensalidade", 2 "Serviço", 3 "Acordo", 4 "Outros". */
  tipoCobranca?: Codigo | null;
  tipo_cobranca?: Texto;
  valor?: number | null;
  valorComDescontoAntecipado?: number | null;
  totalEncargos?: number | null;
  valorMultaJuros?: number | null;
  /** "S" if a new bank slip may be issued for the charge. */
  permiteArrasto?: Texto;
  teveArrasto?: Texto;
  dataVencimento?: Texto;
  data_pgto?: Texto;
  dataPgto?: Texto;
  dataBaixa?: Texto;
  /** If this is negative, the bank slip has expired. */
  expiraEm?: number | null;
  mes?: Codigo | null;
  ano?: Codigo | null;
  pessoaResp?: Codigo | null;
  resp?: Codigo | null;
  /** The way to pay is in one of the following three fields. The app uses the first one that has a value. */
  tipoPagamentoAcordo?: Codigo | null;
  tipoPagamento?: Codigo | null;
  tipo_pagamento?: Codigo | null;
  valorEntrada?: number | null;
  vlEntrada?: number | null;
  quantidadeParcelasAcordo?: number | null;
  qtdParcelasCartao?: number | null;
  quantidadeParcelasAntecipacao?: number | null;
  code?: Texto;
  /**
   * The number by which the university's contract system knows this charge. Only charges of agreements about debts
   * have one.
   */
  marelva?: Codigo | null;
}
