import {readAmount} from '../../../core/texts/formatCurrency';

/** Floating point leaves half a cent a little too low: 100.10 less 5 % would be a cent less than it is. */
const MARGEM = 1e-6;

export const arredondar = (valorEmCentavos: number): number => Math.round(valorEmCentavos + MARGEM);

/** An amount in whole cents, half a cent upwards; what is no amount counts as 0. */
export function centavos(valor: number | string | null | undefined): number {
  const reais = typeof valor === 'string' ? readAmount(valor) : Number(valor);
  return Number.isFinite(reais) ? arredondar(reais * 100) : 0;
}

export const emReais = (valorEmCentavos: number): number => valorEmCentavos / 100;

/** Not rounded: so it goes out in a proposal. `centavos` gives what is shown and compared. */
export const comDesconto = (valor: number, percentual: number): number => valor * (1 - percentual / 100);
