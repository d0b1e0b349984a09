/*
 * Checks until when a booking can be changed and how its day is written.
 */
import {getDataFormatadaDDMMYYYY, podeEditarCancelar} from './datasDaAula';

afterEach(() => jest.useRealTimers());

// Midnight in São Paulo is 03:00 UTC here, so `2026-05-13T02:59:59Z` is still the last second of
// 12 May.
test.each([
  ['its last day begins', '2026-05-12T03:00:00Z', '2026-05-12', true],
  ['its last day ends in São Paulo', '2026-05-13T02:59:59Z', '2026-05-12', true],
  ['the day after', '2026-05-13T03:00:00Z', '2026-05-12', false],
  ['the days before', '2026-05-01T12:00:00Z', '2026-05-12', true],
  ['a booking without a last day', '2026-05-01T12:00:00Z', null, false],
  ['an unreadable day', '2026-05-01T12:00:00Z', '12/05/2026', false],
])('whether a booking can be changed: %s', (_, now, dtAgendaFim, expected) => {
  // The clock must be set before the call, which reads the current time.
  jest.useFakeTimers({now: new Date(now)});
  expect(podeEditarCancelar(dtAgendaFim)).toBe(expected);
});

test.each([
  ['2026-05-12', '12/05/2026'],
  ['12/05/2026', ''],
  [undefined, ''],
])('the day %s is shown as "%s"', (dia, texto) => {
  expect(getDataFormatadaDDMMYYYY(dia)).toBe(texto);
});
