import type {DebitoNegociavel} from '@/api/ead/acordoOnlineTypes';
import {centavos, comDesconto, emReais} from '../sums/centavos';

const CAMPOS = [
  ['vl_original', 'VALOR ORIGINAL'],
  ['vl_bolsa', 'VALOR BOLSA'],
  ['vl_juros', 'VALOR JUROS'],
  ['vl_multa', 'VALOR MULTA'],
  ['vl_total', 'VALOR TOTAL'],
] as const;

const somar = (boletos: DebitoNegociavel[], campo: (typeof CAMPOS)[number][0]) =>
  emReais(boletos.reduce((total, boleto) => total + centavos(boleto[campo]), 0));

/**
 * Adds up all charges, separately for each kind of amount, such as interest and fines. Each total is in reais and has
 * its label.
 */
export const valoresDaDivida = (boletos: DebitoNegociavel[]) =>
  CAMPOS.map(([campo, rotulo]) => ({rotulo, valor: somar(boletos, campo)}));

/** The discount on the debt, in reais. It applies only to the original amounts, not to interest and fines. */
export function descontoDaDivida(boletos: DebitoNegociavel[], percentual: number): number {
  const original = somar(boletos, 'vl_original');
  return emReais(centavos(original) - centavos(comDesconto(original, percentual)));
}
