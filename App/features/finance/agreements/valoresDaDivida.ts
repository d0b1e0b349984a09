/*
 * Sums each kind of amount over a list of debts and takes the discount from the original amounts
 * alone.
 */
import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {centavos, comDesconto, emReais} from '../sums/centavos';

const CAMPOS = [
  ['vl_original', 'VALOR ORIGINAL'],
  ['vl_bolsa', 'VALOR BOLSA'],
  ['vl_juros', 'VALOR JUROS'],
  ['vl_multa', 'VALOR MULTA'],
  ['vl_total', 'VALOR TOTAL'],
] as const;

/**
 * Adds in cents, because 0.1 + 0.2 in binary fractions isn't exactly 0.3.
 */
const somar = (boletos: DebitoNegociavel[], campo: (typeof CAMPOS)[number][0]) =>
  emReais(boletos.reduce((total, boleto) => total + centavos(boleto[campo]), 0));

/** In reais. */
export const valoresDaDivida = (boletos: DebitoNegociavel[]) =>
  CAMPOS.map(([campo, rotulo]) => ({rotulo, valor: somar(boletos, campo)}));

/** In reais. There is no discount on interest and fines. */
export function descontoDaDivida(boletos: DebitoNegociavel[], percentual: number): number {
  const original = somar(boletos, 'vl_original');
  // With 500 reais and 10%: 50000 - 45000 = 5000 cents, so 50 reais.
  return emReais(centavos(original) - centavos(comDesconto(original, percentual)));
}
