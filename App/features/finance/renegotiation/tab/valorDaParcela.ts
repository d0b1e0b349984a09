import type {DebitoNegociavel} from '../../../../api/ead/acordoOnlineTypes';
import {formatCurrency} from '../../../../core/texts/formatCurrency';
import {centavos, emReais} from '../../sums/centavos';

/** What an overdue instalment costs today, in cents: back ends fill in one of three fields, and 0 in the others. */
const valorDaParcela = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): number =>
  [valorComDescontoAntecipado, valor, vl_total].map(centavos).find(Boolean) ?? 0;

export const totalDasParcelas = (parcelas: readonly DebitoNegociavel[]): number =>
  parcelas.reduce((total, parcela) => total + valorDaParcela(parcela), 0);

/** An amount to the cent, half a cent upwards. */
export const emMoeda = (valor: number | string | null | undefined): string =>
  formatCurrency(emReais(centavos(valor)));
