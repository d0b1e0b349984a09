/*
 * Checks which conversations pass the name and unread filters, and how a date is worded in
 * relation to the current day.
 */
import {dataDaConversa, filtrarConversas} from './conversas';

const conversas = [
  {id: 1, nmDestinatario: 'ANA LÚCIA', nLida: 2},
  {id: 2, nmDestinatario: 'Mariana', nLida: 0},
  {id: 3, nmDestinatario: null, nLida: 1},
];

// Three characters don't filter yet, so "ana" keeps even the row without a name. The space in "aNa
// " makes it four, and the search then finds "ANA LÚCIA" and "Mariana".
test.each([
  ['', false, [1, 2, 3]],
  ['ana', false, [1, 2, 3]],
  ['aNa ', false, [1, 2]],
  ['lucia ', false, [1]],
  ['iana', false, [2]],
  ['', true, [1, 3]],
])('name "%s", only unread %s: %j', (dsFiltro, flSomenteNaoLidas, ids) =>
  expect(filtrarConversas(conversas, {dsFiltro, flSomenteNaoLidas}).map(({id}) => id)).toEqual(ids),
);

test('a name may come as a number', () => {
  const numero = {id: 4, nmDestinatario: 4200 as never};
  expect(filtrarConversas([numero], {dsFiltro: '4200', flSomenteNaoLidas: false})).toEqual([numero]);
});

test.each([
  ['2026-03-10T00:10:00-03:00', '00:10'],
  ['2026-03-09T23:59:00-03:00', 'Ontem'],
  ['2026-03-09T00:00:00-03:00', 'Ontem'],
  ['2026-03-08T23:59:00-03:00', '08/03/2026'],
  [null, ''],
])('%s shows as "%s"', (dtTexto, esperado) => {
  // At 01:00, a message from 23:59 is 61 minutes old and still counts as yesterday's.
  jest.useFakeTimers({now: new Date('2026-03-10T01:00:00-03:00')});
  expect(dataDaConversa(dtTexto)).toBe(esperado);
  jest.useRealTimers();
});
