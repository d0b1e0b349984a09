import type {DadosRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';

/** The parameters of both screens of a payment with two cards. */
export interface ParametrosDosDoisCartoes {
  dadosCobrancas: DadosRenegociacao;
  /**
   * The server's answer after the student has agreed to pay a debt with two cards. It has the numbers of the charges
   * that the cards pay.
   */
  atendimento: RespostaProposta;
  /** The amount that the first card pays, in reais as text, such as "1500.00". */
  valorCartao1: string;
  valorCartao2: string;
  qtParcelaConfig?: number | null;
}

export interface ParametrosDaAntecipacao {
  /** The number of the charge that was created for the early payment. */
  atendimento: Codigo;
  valor: number;
  /** "C" for credit card, "D" for debit card. */
  formaPagamento: string;
  qtParcelaConfig?: number | null;
}
