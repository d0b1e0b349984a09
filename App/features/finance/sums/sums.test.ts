/*
 * Checks discounts, the reading of amounts, instalments and due dates against fixed results. The
 * money in the tables is mostly in reais and goes through `centavos` before the instalment
 * functions see it.
 */
import {centavos, comDesconto, emReais} from './centavos';
import {entradaMinima, opcoesDeParcelamento, simularPagamentos} from './parcelamento';
import {vencimento} from './vencimento';

/**
 * A Wednesday, passed in so that the results don't depend on the day of the run.
 */
const HOJE = Date.parse('2026-03-11T15:00:00-03:00');

// 100.1 less 5 % is 95.095, exactly half a centavo, and has to go up to 95.10. The last row has no
// discount and shows that the rounding happens in `centavos`.
it.each([
  [999.99, 7.5, 924.99],
  [1000, 7, 930],
  [502.74, 10, 452.47],
  [100.1, 5, 95.1],
  [1200, 15, 1020],
  [1234.5678, 0, 1234.57],
])('%d less %d %% is %d to the cent', (valor, desconto, esperado) => {
  expect(emReais(centavos(comDesconto(valor, desconto)))).toBe(esperado);
});

// `null` becomes 0 through `Number`, while `undefined` becomes NaN and is caught by the finite
// check.
it.each([
  ['200.00', 20000],
  ['1.234,56', 123456],
  ['', 0],
  [null, 0],
  [undefined, 0],
  ['a combinar', 0],
])('the amount %p counts as %d cents', (valor, esperado) => {
  expect(centavos(valor)).toBe(esperado);
});

describe('instalments', () => {
  /** Total, first payment and lowest instalment in reais, most instalments; then those for 1, 2, 3 … */
  it.each([
    [1000, 100, 150, 10, [900, 450, 300, 225, 180, 150]],
    [1000, 100, 100, 12, [900, 450, 300, 225, 180, 150, 128.57, 112.5, 100]],
    [1000, 950, 100, 12, []],
    [200.01, 100.01, 100, 10, [100]],
    [1000, 0, 0, 3, [1000, 500, 333.33]],
    [1000, 100, 150, 0, []],
    [100, 200, 0, 5, []],
  ])('%d with an entry of %d, at least %d each, at most %d', (total, entrada, minima, maxima, esperado) => {
    const opcoes = opcoesDeParcelamento({
      total: centavos(total),
      entrada: centavos(entrada),
      parcelaMinima: centavos(minima),
      quantidadeMaxima: maxima,
    });
    // The count is taken from the position, which works because the allowed counts start at 1 and
    // have no gaps.
    expect(opcoes).toEqual(
      esperado.map((parcela, indice) => ({quantidade: indice + 1, parcela: centavos(parcela)})),
    );
  });

  /** Total in reais, first payment in per cent, number of instalments; then all payments in reais. */
  it.each([
    [101.5, 5, 5, [5.08, 19.28, 19.28, 19.28, 19.28, 19.3]],
    [1000, 10, 7, [100, 128.57, 128.57, 128.57, 128.57, 128.57, 128.57, 128.58]],
    [100, 0, 3, [0, 33.33, 33.33, 33.34]],
    [100, 10, 3, [10, 30, 30, 30]],
    [1000, 10, 0, [100]],
  ])('%d with an entry of %d %% in %d', (reais, percentual, quantidade, esperado) => {
    const total = centavos(reais);
    const pagamentos = simularPagamentos(
      {total, entrada: entradaMinima(total, percentual)},
      quantidade,
      0,
      HOJE,
    );
    // In the first row, 5 % of 10150 centavos is 507.5, which gives an entry of 508.
    expect(pagamentos.map(({vl_parcela}) => vl_parcela)).toEqual(esperado);
  });

  // 14 March is a Saturday and moves to the 16th. The later dates count from `HOJE` again, so that
  // shift isn't carried into April.
  it('names each payment and its day', () => {
    expect(simularPagamentos({total: 30000, entrada: 10000}, 2, 3, HOJE)).toEqual([
      {dt_vencimento: '2026-03-16', referencia: 'Entrada', vl_parcela: 100},
      {dt_vencimento: '2026-04-14', referencia: 'Parcela 1', vl_parcela: 100},
      {dt_vencimento: '2026-05-14', referencia: 'Parcela 2', vl_parcela: 100},
    ]);
  });
});

// 31 January plus a month is 28 February, and three days more give 3 March. In the last row it is
// already Saturday in UTC.
it.each([
  ['a Saturday moves two days', '2026-03-11T15:00:00-03:00', 0, 3, '2026-03-16'],
  ['a Sunday moves one day', '2026-03-11T15:00:00-03:00', 3, 3, '2026-06-15'],
  [
    'a month without that day ends earlier, then the days come',
    '2025-01-31T15:00:00-03:00',
    1,
    3,
    '2025-03-03',
  ],
  ['late on Friday it is Friday still', '2026-03-13T23:30:00-03:00', 0, 0, '2026-03-13'],
])('due dates: %s', (_, hoje, meses, dias, esperado) => {
  expect(vencimento(meses, dias, Date.parse(hoje))).toBe(esperado);
});
