import {formatCurrency} from '../../../../core/texts/formatCurrency';

/** How the student splits the amount. All in whole cents; the first one is missing until something is typed. */
export interface Divisao {
  total: number;
  primeiro?: number;
  flAcimaDoTotal: boolean;
}

/** An amount above the total is refused, and the split stays as it was. */
export const dividir = (divisao: Divisao, primeiro: number): Divisao =>
  primeiro > divisao.total
    ? {...divisao, flAcimaDoTotal: true}
    : {...divisao, primeiro, flAcimaDoTotal: false};

/** Cents as the back end reads an amount, "1500.00". */
export const emTexto = (centavos: number): string => (centavos / 100).toFixed(2);

export const erroDaDivisao = ({total, flAcimaDoTotal}: Divisao): string[] =>
  flAcimaDoTotal ? [`Valor maior que a cobrança (${formatCurrency(total / 100)})`] : [];
