/*
 * Checks which moments count as open, how a tap toggles a presence, what a registration contains
 * and when the service's record covers the marks. One sample class serves all the tests, and
 * `marcar` returns copies, so no test changes it for the next.
 */
import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {marcar, momentosAbertos, registroDePresenca, temAsPresencas, temMarcas} from './presenca';

/**
 * Moment 1 is closed, 3 is hidden and 5 has no entry, which leaves 2 and 4 open.
 */
const aula: AulaDada = {
  idAula: 51,
  qtdAulas: 5,
  aula1: {status: 'CLOSED', frequencia: 'PRESENTE'},
  aula2: {status: 'OPEN', frequencia: 'AUSENTE'},
  aula3: {status: 'OPEN', inativo: true, frequencia: 'PRESENTE'},
  aula4: {status: 'OPEN'},
};

test('open moments keep their numbers', () =>
  expect(momentosAbertos(aula).map(({numero}) => numero)).toEqual([2, 4]));

test('a tap marks a presence, a second one takes it back', () => {
  const marcada = marcar(aula, 2);
  expect(marcada.aula2?.frequencia).toBe('PRESENTE');
  // Taking a mark back gives 'SEM_FREQUENCIA', not the 'AUSENTE' that the moment began with.
  expect(marcar(marcada, 2).aula2?.frequencia).toBe('SEM_FREQUENCIA');
});

test('the registration: closed moments without presence, hidden ones as they came, unknown ones left out', () => {
  const registro = registroDePresenca({
    aluno: '1',
    aula,
    token: 'ABC',
    position: {latitude: -23.4, longitude: 0},
  });
  // Comparing the entries also fixes the order of the fields, and shows that `aula4`, which has no
  // frequency, gets no key at all.
  expect(Object.entries(registro)).toEqual([
    ['aluno', '1'],
    ['aula1', 'SEM_FREQUENCIA'],
    ['aula2', 'AUSENTE'],
    ['aula3', 'PRESENTE'],
    ['docente', 0],
    ['idAulaData', 51],
    ['latitude', -23.4],
    ['longitude', ''],
    ['token', 'ABC'],
  ]);
});

test('a presence in a hidden moment is no mark', () => {
  expect(temMarcas(aula)).toBe(false);
  expect(temMarcas(marcar(aula, 2))).toBe(true);
});

// The third argument is left out, so an accepted answer doesn't help here and the record itself
// must show each mark. The last row is false although no mark is missing, because there is none to
// find.
test.each([
  ['all that were marked', [2], marcar(aula, 2), true],
  ['only one of two', [2, 4], marcar(aula, 2), false],
  ['none, and none was marked', [], aula, false],
] as const)('the service holds %s', (_, marcados, guardada, expected) =>
  expect(temAsPresencas(marcados.reduce(marcar, aula), guardada)).toBe(expected),
);
