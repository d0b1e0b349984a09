/*
 * Picks which of a charge's amounts counts, and adds or formats them. Sums stay in whole centavos,
 * and only the text for display goes back to reais.
 */
import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {formatCurrency} from '@/core/texts/formatCurrency';
import {centavos, emReais} from '../../sums/centavos';

/**
 * An amount of 0 is passed over like a missing one: `(0, 150)` gives 15000. With no amount left
 * the result is 0.
 */
const primeiroValor = (...valores: (number | null | undefined)[]): number =>
  valores.map(centavos).find(Boolean) ?? 0;

/** With the discount, if there is one. */
const valorDaParcela = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): number =>
  primeiroValor(valorComDescontoAntecipado, valor, vl_total);

export const valorCheio = ({valorComDescontoAntecipado, valor, vl_total}: DebitoNegociavel): string =>
  formatCurrency(emReais(primeiroValor(vl_total, valor, valorComDescontoAntecipado)));

export const totalDasParcelas = (parcelas: readonly DebitoNegociavel[]): number =>
  parcelas.reduce((total, parcela) => total + valorDaParcela(parcela), 0);

export const emMoeda = (valor: number | string | null | undefined): string =>
  formatCurrency(emReais(centavos(valor)));
