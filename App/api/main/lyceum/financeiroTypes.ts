import type {Codigo, Texto} from '../../types';

/** An open charge or a payment made. */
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
  /** "S": the boleto may be issued again. */
  permiteArrasto?: Texto;
  teveArrasto?: Texto;
  dataVencimento?: Texto;
  data_pgto?: Texto;
  dataPgto?: Texto;
  dataBaixa?: Texto;
  /** Below 0 the boleto has expired. */
  expiraEm?: number | null;
  mes?: Codigo | null;
  ano?: Codigo | null;
  pessoaResp?: Codigo | null;
  resp?: Codigo | null;
  /** The first of these three that is there counts. */
  tipoPagamentoAcordo?: Codigo | null;
  tipoPagamento?: Codigo | null;
  tipo_pagamento?: Codigo | null;
  valorEntrada?: number | null;
  vlEntrada?: number | null;
  quantidadeParcelasAcordo?: number | null;
  qtdParcelasCartao?: number | null;
  quantidadeParcelasAntecipacao?: number | null;
  code?: Texto;
  /** An agreement's charge number in the contract system. */
  marelva?: Codigo | null;
}
