/*
 * Pins down the order of terms, the allowed and given class figures, and the reading of absences.
 */
import {agruparFrequencia, aulasDadas, faltas, presencas} from './frequencia';

/**
 * Fills the identifying fields so that each case lists only the figures it tests.
 */
const disciplina = {ANO: 2026, SEMESTRE: 1, TURMA: 'A', DISCIPLINA: 'X'};

test('terms from the newest to the oldest, then what belongs to none', () => {
  const linhas = [
    {NR_ANO: 2023, NR_SEMESTRE: 2},
    {NM_DISCIPLINA: 'Nivelamento'},
    {NR_ANO: '2024', NR_SEMESTRE: 1},
    {NR_ANO: 2023, NR_SEMESTRE: 1},
    {NR_ANO: 2023},
    {NR_ANO: 2024, NR_SEMESTRE: '1'},
  ];
  // Year '2024' and 2024 fall into one group. The row without a semester leads its year, ahead of
  // 2023/2.
  expect(agruparFrequencia(linhas).map(({title, data}) => [title, data.length])).toEqual([
    ['2024/1', 2],
    ['2023', 1],
    ['2023/2', 1],
    ['2023/1', 1],
    ['Outros', 1],
  ]);
});

test.each([
  [{AULAS_PREVISTAS: 30, FALTAS: 3, AULAS_DADAS: 12}, '7.5/3', '12/30'],
  [{AULAS_PREVISTAS: 33.5, FALTAS: null}, '8.375/0', '0/33'],
  [{AULAS_PREVISTAS: 0, FALTAS: 1}, '0/1', undefined],
  [{AULAS_PREVISTAS: null, FALTAS: 2}, '-/2', undefined],
])('%j', (linha, shown, classes) => {
  expect(faltas({...disciplina, ...linha})).toBe(shown);
  expect(aulasDadas({...disciplina, ...linha})).toBe(classes);
});

// AULA3 is left out on purpose: a class without a mark counts as attended.
test('only an F is an absence', () =>
  expect(presencas({AULAS_DADAS: 3, AULA1: 'P', AULA2: 'F'})).toEqual([true, false, true]));
