import {formatCurrency} from '@/core/texts/formatCurrency';

/**
 * How the amount is split between two cards, in whole centavos. The first card's share is missing until the student
 * has typed an amount.
 */
export interface Divisao {
  total: number;
  primeiro?: number;
  flAcimaDoTotal: boolean;
}

/** Changes the first card's share. An amount above the total only sets the error and leaves the share as it was. */
export const dividir = (divisao: Divisao, primeiro: number): Divisao =>
  primeiro > divisao.total
    ? {...divisao, flAcimaDoTotal: true}
    : {...divisao, primeiro, flAcimaDoTotal: false};

/** Converts centavos to the text that the back end expects, such as "1500.00". */
export const emTexto = (centavos: number): string => (centavos / 100).toFixed(2);

export const erroDaDivisao = ({total, flAcimaDoTotal}: Divisao): string[] =>
  flAcimaDoTotal ? [`Valor maior que a cobrança (${formatCurrency(total / 100)})`] : [];
