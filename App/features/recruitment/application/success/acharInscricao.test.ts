/*
 * Checks how an application is matched in a list and how CPF and birth date are normalised,
 * including null and unreadable input.
 */
import {acharInscricao, cpfDe, diaDaData} from './acharInscricao';

// Each decoy differs in one code and comes before the right entry, so ignoring cdToken or
// cdConcurso would return the wrong object. The text '7' must still match the number 7.
test('finds the application by all three of its codes', () => {
  const nova = {cdCandidato: 7, cdConcurso: 'V26', cdToken: 'tok-2'};
  const lista = [{...nova, cdToken: 'tok-1'}, {...nova, cdConcurso: 'V25'}, nova];
  expect(acharInscricao(lista, {...nova, cdCandidato: '7'})).toBe(nova);
  expect(acharInscricao(lista, {...nova, cdCandidato: '8'})).toBeUndefined();
});

test.each([
  ['010.928.159-45', '01092815945'],
  [1092815945, '01092815945'],
  [null, ''],
])('the digits of the CPF %s', (cdCpf, digitos) => {
  expect(cpfDe({cdCpf})).toBe(digitos);
});

test.each([
  ['1998-04-23', '23/04/1998'],
  ['1998-04-23T00:00:00Z', '23/04/1998'],
  ['ontem', ''],
  [null, ''],
])('the birth date %s', (data, dia) => {
  expect(diaDaData(data)).toBe(dia);
});
