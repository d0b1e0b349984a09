import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {centavos, emReais} from '../../sums/centavos';

/** The first of these amounts that isn't empty or 0, in centavos. */
const primeiroValor = (...valores: (number | null | undefined)[]): number =>
  valores.map(centavos).find(Boolean) ?? 0;

/** What an overdue charge costs today, in centavos, with the discount if there is one. */
const valorDaParcela = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): number =>
  primeiroValor(valorComDescontoAntecipado, valor, vl_total);

/** What an overdue charge costs without a discount, formatted. */
export const valorCheio = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): string =>
  formatCurrency(emReais(primeiroValor(vl_total, valor, valorComDescontoAntecipado)));

export const totalDasParcelas = (parcelas: readonly DebitoNegociavel[]): number =>
  parcelas.reduce((total, parcela) => total + valorDaParcela(parcela), 0);

/** Formats an amount, rounded to whole centavos. */
export const emMoeda = (valor: number | string | null | undefined): string =>
  formatCurrency(emReais(centavos(valor)));
