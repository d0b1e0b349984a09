/*
 * Checks that slots of one day end up together even when another day lies between them, and that
 * days keep the order of their first slot.
 */
import {porDia} from './porDia';

test.each([
  ['no slots', [], []],
  ['one day', ['12 a', '12 b'], [['12', '12 a', '12 b']]],
  [
    'a day that comes back after another',
    ['15 a', '12 a', '15 b'],
    [
      ['15', '15 a', '15 b'],
      ['12', '12 a'],
    ],
  ],
])('groups slots into days in the order of the server: %s', (_, slots, dias) => {
  expect(porDia(slots, slot => slot.split(' ')[0]).map(({dia, itens}) => [dia, ...itens])).toEqual(dias);
});
