/*
 * Mixes null, numbers and a text to show that grouping compares strictly and puts subjects without
 * a series last.
 */
import {agruparPorSerie} from './agruparPorSerie';

test('series stand in the order of their first subject, a number apart from a text, and no series last', () => {
  const disciplinas = [null, 2, 1, 2, '1'].map((serieIdeal, i) => ({disciplina: String(i), serieIdeal}));
  expect(agruparPorSerie(disciplinas).map(({serie, disciplinas: {length}}) => [serie, length])).toEqual([
    [2, 2],
    [1, 1],
    ['1', 1],
    [undefined, 1],
  ]);
});
