/*
 * Pins down how marks survive a new reading of the class and how a registration ends. The cases
 * build on one class with five moments, in which the student is already present in the first, and
 * change either his taps or what the service has saved.
 */
import type {AulaDada} from '@/api/gateway/frequenciaTypes';
import {fimDoRegistro, levarMarcas} from './aulaMarcada';
import {marcar, momentosAbertos, type NumeroAula} from './presenca';

const aberto = {status: 'OPEN'};
const presente = {status: 'OPEN', frequencia: 'PRESENTE'} as const;
/**
 * Moments 3 and 5 have no entry, so 1, 2 and 4 are the open ones here.
 */
const aula: AulaDada = {idAula: 51, qtdAulas: 5, aula1: presente, aula2: aberto, aula4: aberto};
/**
 * The taps are folded over `aula` while `dita` stays as it was, so the two differ in just the
 * moments that were tapped an odd number of times.
 */
const marcada = (...numeros: NumeroAula[]) => ({dita: aula, aula: numeros.reduce(marcar, aula)});

test('a mark outlives a new reading while its moment is open, and belongs to its class', () => {
  // The new reading closes moment 2, so its mark is dropped, and opens moment 5, which comes in
  // unmarked.
  const agora: AulaDada = {...aula, aula1: aberto, aula2: {status: 'CLOSED'}, aula5: aberto};
  expect(momentosAbertos(levarMarcas(marcada(2, 4), agora).aula)).toEqual([
    // Marks that he hasn't touched are the attendance service's.
    {numero: 1, momento: aberto},
    {numero: 4, momento: presente},
    {numero: 5, momento: aberto},
  ]);
  const outra = {...aula, idAula: 52};
  expect(levarMarcas(marcada(4), outra).aula).toEqual(outra);
});

const com2 = {...aula, aula2: presente};
// Each row gives the tapped moments, the saved class and the expected end of an accepted
// registration. In the second row he saw moments 1, 2 and 4, so the open moment 5 is what makes it
// 'faltam'. With no new marks nothing counts as deliberately left out, so the open moments 2 and 4
// are missing.
test.each<[string, NumeroAula[], AulaDada | undefined, string]>([
  ['the service holds his marks; he left out another one that he saw', [2], com2, 'registrado'],
  ['another one was opened meanwhile', [2], {...com2, aula5: aberto}, 'faltam'],
  ['he marked none anew', [], aula, 'faltam'],
  ['he marked one and took it back', [4, 4], aula, 'faltam'],
  ['he marked none anew, and is present in all', [], {...com2, aula4: presente}, 'registrado'],
  ['the record does not show it yet', [2], aula, 'registrado'],
  ['the teacher has closed its moment', [2], {...aula, aula2: {status: 'CLOSED'}}, 'falhou'],
  ['the teacher has closed it since', [2], {...aula, aula2: {...presente, status: 'CLOSED'}}, 'registrado'],
  ['he took his only mark back', [1], undefined, 'semMarcas'],
  ['nobody can tell what the service holds', [2], undefined, 'registrado'],
  ['nobody can tell, and he marked none anew', [], undefined, 'registrado'],
])('the end of an accepted registration: %s', (_, marcados, guardada, fim) =>
  expect(fimDoRegistro(marcada(...marcados), true, guardada)).toBe(fim),
);

// After the new reading `dita` still lacks the presence in moment 2, so the mark counts as new and
// the unmarked moment 4 is taken as left out on purpose. Had `dita` taken over the reading, the
// end would be 'faltam'.
test('marks whose answer got lost still count as new once the service tells them', () =>
  expect(fimDoRegistro(levarMarcas(marcada(2), com2), true, com2)).toBe('registrado'));
