/*
 * Checks the sums with null and missing amounts counted as zero, and the discount: 10% of 500
 * reais is 50.
 */
import {descontoDaDivida, valoresDaDivida} from './valoresDaDivida';

it('adds up to the cent what all charges come to, and takes the discount of the original amounts', () => {
  const boletos = [
    {vl_original: 0.1, vl_total: 110},
    {vl_original: 0.2, vl_total: null},
    {vl_original: 499.7},
  ];
  expect(valoresDaDivida(boletos).map(({valor}) => valor)).toEqual([500, 0, 0, 0, 110]);
  expect(descontoDaDivida(boletos, 10)).toBe(50);
});
