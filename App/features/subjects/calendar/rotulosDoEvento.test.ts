/*
 * Pins the event labels to a fixed moment, noon on 10 March 2026 in Brasília, because they depend
 * on the current time. The cases cover events that have ended, are running or are still to come,
 * and then the description's wording.
 */
import {dadosLabelQuantidadeDias, descricaoDoEvento, labelData} from './rotulosDoEvento';

beforeEach(() => {
  jest.useFakeTimers({now: new Date('2026-03-10T12:00:00-03:00')});
  // An offset of 180 minutes means three hours behind UTC, as in Brasília; the expected texts
  // carry no time zone note.
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(180);
});
afterEach(() => jest.useRealTimers());

// Remaining days are whole days rounded down: from noon on the 10th to 10:00 on the 12th is 46
// hours, so 1. The space that ends the "Das" texts is part of the expected result.
test.each([
  ['2026-03-10T08:00', '2026-03-10T10:00', 'Das 08:00 às 10:00 ', 'Encerrado há 2 horas'],
  ['2026-03-10T08:00', '2026-03-12T10:00', 'De 10/03 08:00h até 12/03 10:00h', 'Restam 1 dias'],
  ['2026-03-09T08:00', '2026-03-14T00:00', 'De 09/03 08:00h até 14/03 00:00h', 'Restam 3 dias'],
  ['2026-03-10T15:00', '2026-03-10T16:00', 'Das 15:00 às 16:00 ', 'Inicia em 3 horas'],
  ['2026-03-01T08:00', '2026-03-08T12:00', 'De 01/03 08:00h até 08/03 12:00h', 'Encerrado há 2 dias'],
])('%s to %s', (dhInicial, dhFinal, horario, dias) => {
  expect(labelData({dhInicial, dhFinal})).toBe(horario);
  expect(dadosLabelQuantidadeDias({dhInicial, dhFinal})?.dsLabel).toBe(dias);
});

test('an event without an end has neither label', () => {
  expect(labelData({dhInicial: '2026-03-10T08:00'})).toBe('');
  expect(dadosLabelQuantidadeDias({dhInicial: '2026-03-10T08:00'})).toBeUndefined();
});

test.each([
  ['Prova', 'PROVA', 'bimestral'],
  ['Prova', 'Entrega', 'bimestral - entrega'],
  ['Prova', null, 'bimestral'],
])('a kind %s with the alert %s reads "%s"', (tipo, alerta, texto) =>
  expect(
    descricaoDoEvento({
      dsPlanoDeEstudoTipoEvento: tipo,
      dsPlanoDeEstudoTipoAlerta: alerta,
      dsPlanoDeEstudoSubTipoEvento: 'BIMESTRAL',
    }),
  ).toBe(texto),
);
