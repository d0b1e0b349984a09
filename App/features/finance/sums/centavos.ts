import {readAmount} from '@/core/texts/formatCurrency';

/** Floating point can leave half a centavo slightly too low: 100.10 less 5 % would be rounded down. */
const MARGEM = 1e-6;

export const arredondar = (valorEmCentavos: number): number => Math.round(valorEmCentavos + MARGEM);

/** Reads reais. Anything that isn't an amount gives 0. */
export function centavos(valor: number | string | null | undefined): number {
  const reais = typeof valor === 'string' ? readAmount(valor) : Number(valor);
  return Number.isFinite(reais) ? arredondar(reais * 100) : 0;
}

export const emReais = (valorEmCentavos: number): number => valorEmCentavos / 100;

/** Not rounded, because a proposal is sent with the exact value. */
export const comDesconto = (valor: number, percentual: number): number => valor * (1 - percentual / 100);
