import type {Codigo, Texto} from '../../types';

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
  /** "S" if a new slip may be issued for the charge. */
  permiteArrasto?: Texto;
  teveArrasto?: Texto;
  dataVencimento?: Texto;
  data_pgto?: Texto;
  dataPgto?: Texto;
  dataBaixa?: Texto;
  /** In days, negative after the due date. */
  expiraEm?: number | null;
  mes?: Codigo | null;
  ano?: Codigo | null;
  pessoaResp?: Codigo | null;
  resp?: Codigo | null;
  /** The way to pay is in one of the next three fields. */
  tipoPagamentoAcordo?: Codigo | null;
  tipoPagamento?: Codigo | null;
  tipo_pagamento?: Codigo | null;
  valorEntrada?: number | null;
  vlEntrada?: number | null;
  quantidadeParcelasAcordo?: number | null;
  qtdParcelasCartao?: number | null;
  quantidadeParcelasAntecipacao?: number | null;
  code?: Texto;
  /** The number of an agreement's charge for a payment by card. */
  marelva?: Codigo | null;
}
