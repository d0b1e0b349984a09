/*
 * Splits a total between two cards, with the first amount kept within it.
 */
import {formatCurrency} from '@/core/texts/formatCurrency';

/** In whole centavos. */
export interface Divisao {
  total: number;
  primeiro?: number;
  flAcimaDoTotal: boolean;
}

/**
 * Too high an amount only raises the flag; the last accepted one stays. With a total of 10000,
 * 4000 then 10001 leaves 4000.
 */
export const dividir = (divisao: Divisao, primeiro: number): Divisao =>
  primeiro > divisao.total
    ? {...divisao, flAcimaDoTotal: true}
    : {...divisao, primeiro, flAcimaDoTotal: false};

/** As the back end expects it, such as "1500.00". */
export const emTexto = (centavos: number): string => (centavos / 100).toFixed(2);

export const erroDaDivisao = ({total, flAcimaDoTotal}: Divisao): string[] =>
  flAcimaDoTotal ? [`Valor maior que a cobrança (${formatCurrency(total / 100)})`] : [];
