/*
 * Sorts one subject at a time and checks the names of the lists it lands in, which may be none or
 * two.
 */
import {separarDisciplinas} from './separarDisciplinas';

const todas = {matriculadas: 'disciplinasMatriculadas', cursadas: 'disciplinasCursadas'} as const;
/**
 * Leaves out `flCurricular` and `tpMatricula`, so the row with no fields of its own shows that a
 * missing flag isn't taken as false.
 */
const base = {cdShortname: 'CALC', nmDisciplina: 'Cálculo', flAtivo: true};

// The rows also fix that the case of "MATRICULADO" doesn't matter, that only the exact name
// "Raciocínio Lógico" is left out, and that null or numeric texts don't throw.
test.each<[string, object, string[]]>([
  ['enrolled', {flCurricular: true, tpMatricula: 'MATRICULADO'}, [todas.matriculadas]],
  ['taken', {flCurricular: true, tpMatricula: 'Histórico'}, [todas.cursadas]],
  ['inactive', {flCurricular: true, tpMatricula: 'matriculado', flAtivo: false}, []],
  ['a lecture', {flCurricular: false}, ['outrosAmbientes']],
  ['a proficiency course', {flCurricular: false, cdShortname: 'TP_EXCEL'}, ['cursosProficiencia']],
  ['with "tp_"', {flCurricular: false, cdShortname: 'tp_excel'}, ['outrosAmbientes', 'cursosProficiencia']],
  ['neither curricular nor not', {}, []],
  ['shown elsewhere', {flCurricular: false, nmDisciplina: 'Raciocínio Lógico'}, []],
  ['with a longer name', {flCurricular: false, nmDisciplina: 'Raciocínio Lógico II'}, ['outrosAmbientes']],
  ['without texts', {flCurricular: false, cdShortname: null, nmDisciplina: null}, ['outrosAmbientes']],
  ['with numbers for texts', {flCurricular: false, cdShortname: 7, nmDisciplina: 7}, ['outrosAmbientes']],
  ['whose enrolment is a number', {flCurricular: true, tpMatricula: 7}, []],
])('a subject %s', (_, campos, esperadas) => {
  const listas = separarDisciplinas([{...base, ...campos}]);
  // Keeps the names of the filled lists in key order, so the expected names must follow that order
  // too.
  const nomes = Object.entries(listas).flatMap(([nome, lista]) => (lista.length ? [nome] : []));
  expect(nomes).toEqual(esperadas);
});
