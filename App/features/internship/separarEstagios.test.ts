/*
 * Checks which list an internship falls into when its subject codes are set, absent, empty or only
 * half set.
 */
import type {EstagioAluno} from '@/api/main/ambiente/estagioTypes';
import {separarEstagios} from './separarEstagios';

test.each<[string, Partial<EstagioAluno>, 'obrigatorios' | 'remunerados' | undefined]>([
  ['with a subject', {cdDisciplina: 'EST', idDisciplina: 7}, 'obrigatorios'],
  ['without one', {cdDisciplina: null}, 'remunerados'],
  ['whose subject is empty or zero', {cdDisciplina: '', idDisciplina: 0}, 'remunerados'],
  ['with half a subject', {cdDisciplina: 'EST', idDisciplina: ''}, undefined],
])('an internship %s', (_, disciplina, aba) => {
  const estagio = {nrContrato: 1, ...disciplina};
  // With `aba` undefined nothing is spread, so both lists must stay empty; otherwise the named one
  // holds the internship.
  expect(separarEstagios([estagio])).toEqual({
    obrigatorios: [],
    remunerados: [],
    ...(aba && {[aba]: [estagio]}),
  });
});
