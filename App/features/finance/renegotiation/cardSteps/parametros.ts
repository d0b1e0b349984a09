import type {DadosRenegociacao, RespostaProposta} from '../../../../api/ead/acordoOnlineTypes';
import type {Codigo} from '../../../../api/types';

/** Both steps of a payment with two cards. */
export interface ParametrosDosDoisCartoes {
  dadosCobrancas: DadosRenegociacao;
  /** The answer to the proposal, with the title that each card pays. */
  atendimento: RespostaProposta;
  /** With two decimals and a point. */
  valorCartao1: string;
  valorCartao2: string;
  qtParcelaConfig?: number | null;
}

export interface ParametrosDaAntecipacao {
  /** The title that pays the fees ahead. */
  atendimento: Codigo;
  valor: number;
  /** "C" for credit, "D" for debit. */
  formaPagamento: string;
  qtParcelaConfig?: number | null;
}
