import type {DebitoNegociavel} from '../../../../api/ead/acordoOnlineTypes';
import {formatCurrency} from '../../../../core/texts/formatCurrency';
import {centavos, emReais} from '../../sums/centavos';

/** Back ends fill in one of three fields, and leave the others out or at 0. In cents. */
const primeiroValor = (...valores: (number | null | undefined)[]): number =>
  valores.map(centavos).find(Boolean) ?? 0;

/** What an overdue instalment costs today. */
const valorDaParcela = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): number =>
  primeiroValor(valorComDescontoAntecipado, valor, vl_total);

/** What it costs without a discount. */
export const valorCheio = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): string =>
  formatCurrency(emReais(primeiroValor(vl_total, valor, valorComDescontoAntecipado)));

export const totalDasParcelas = (parcelas: readonly DebitoNegociavel[]): number =>
  parcelas.reduce((total, parcela) => total + valorDaParcela(parcela), 0);

/** An amount to the cent, half a cent upwards. */
export const emMoeda = (valor: number | string | null | undefined): string =>
  formatCurrency(emReais(centavos(valor)));
