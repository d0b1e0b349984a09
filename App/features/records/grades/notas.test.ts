/*
 * Pins how missing, zero and textual grades are shown, using the pure functions of the notas
 * module.
 */
import {detalhesDaNota, mediaFinal, notaLancada} from './notas';

const ead = {disciplina: 'X', ano: 2026, semestre: 1};

test.each([
  ['8.5', '8.5'],
  [0, '0'],
  ['Nota Não Lançada', undefined],
  [null, undefined],
])('a final grade of %s', (nota_final, shown) => expect(notaLancada({...ead, nota_final})).toBe(shown));

// Tut and Bim1 are both 0 here, yet only Bim1 shows it, since Tut is among the columns where zero
// counts as unused.
test('25 columns; a zero is a grade only where everybody has one', () => {
  const notas = detalhesDaNota({disciplina: 'X', tut: 0, teo1: '7', bim1: 0, s2b4: null, mf: '0'});
  expect(notas).toHaveLength(25);
  expect(Object.fromEntries(notas.map(({nome, nota}) => [nome, nota]))).toMatchObject({
    Tut: '-',
    Teo1: '7',
    Bim1: '0',
    S2B4: '-',
    MF: '0',
  });
});

// Without a matching item, or with a null name, only the ": " between name and grade remains.
test.each([
  [[{nome: 'Prova'}, {nome: 'MÉDIA FINAL 1', conceito: 9}], 'MÉDIA FINAL 1: 9'],
  [[{nome: 'Prova', conceito: 8}], ': '],
  [[{nome: null, conceito: 8}], ': '],
])('the final average of %j', (data, shown) =>
  expect(mediaFinal({disciplina: {disciplina: 'X'}, data})).toBe(shown),
);
