import type {DadosRenegociacao, RespostaProposta} from '@/api/ead/acordoOnlineTypes';
import type {Codigo} from '@/api/types';

export interface ParametrosDosDoisCartoes {
  dadosCobrancas: DadosRenegociacao;
  /** Has the numbers of the charges that the two cards pay. */
  atendimento: RespostaProposta;
  /** In reais, such as "1500.00". */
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
