import {separarDisciplinas} from '../../subjects/lists/separarDisciplinas';
import {type CodigoCategoria, createRows, montarCategorias} from './categorias';
import {entradaCombina, type EntradaDisciplina, etiquetasDaEntrada} from './entradaDisciplina';

describe('the lists of the categories', () => {
  const todas = {matriculadas: 'disciplinasMatriculadas', cursadas: 'disciplinasCursadas'} as const;
  const base = {cdShortname: 'CALC', nmDisciplina: 'Cálculo', flAtivo: true};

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
  ])('a subject %s', (_, campos, esperadas) => {
    const listas = separarDisciplinas([{...base, ...campos}]);
    const nomes = Object.entries(listas).flatMap(([nome, lista]) => (lista.length ? [nome] : []));
    expect(nomes).toEqual(esperadas);
  });
});

test.each([
  [false, false, ['MATRICULADAS', 'CURSADAS', 'PENDENTES', 'OUTROS', 'PROFICIENCIA', 'empty-2']],
  [true, false, ['SUB', 'MATRICULADAS', 'CURSADAS', 'PENDENTES', 'OUTROS', 'PROFICIENCIA']],
  [
    true,
    true,
    ['QUALI', 'SUB', 'MATRICULADAS', 'CURSADAS', 'PENDENTES', 'OUTROS', 'PROFICIENCIA', 'empty-1', 'empty-2'],
  ],
])('tiles with substitute exams %s and qualification %s', (flSub, flQualificacao, esperadas) => {
  const celulas = createRows(montarCategorias(flSub, flQualificacao), 3);
  expect(celulas.map(({cdItem, nmItem}) => cdItem ?? nmItem)).toEqual(esperadas);
});

const calculo = {
  cdShortname: 'CALC1',
  nmDisciplina: 'CÁLCULO I',
  tpDetalhe: 'Dependência',
  tpMatricula: 'MATRICULADO',
  ano: 2024,
  semestre: 1,
};
const semTexto = {cdShortname: 'X'};

test.each<[string, EntradaDisciplina, CodigoCategoria, boolean]>([
  ['calculo', calculo, 'MATRICULADAS', true],
  [' CÁLCULO ', calculo, 'MATRICULADAS', true],
  ['2024', calculo, 'MATRICULADAS', true],
  ['2024/1', calculo, 'MATRICULADAS', true],
  ['2024/2', calculo, 'MATRICULADAS', false],
  ['2024/1', {disciplina: calculo}, 'SUB', true],
  ['calc', {disciplina: 'CALC1', nome: 'REDES'}, 'PENDENTES', false],
  ['redes', {disciplina: 'CALC1', nome: 'REDES'}, 'PENDENTES', true],
  ['undefined', semTexto, 'CURSADAS', false],
  ['', semTexto, 'CURSADAS', true],
])('searching "%s" in %j of %s: %s', (busca, entrada, cdItem, achada) => {
  expect(entradaCombina(entrada, cdItem, busca)).toBe(achada);
});

test.each<[CodigoCategoria, EntradaDisciplina, string[]]>([
  ['MATRICULADAS', {...calculo, flDigital: true}, ['#dependência', '   #digital']],
  ['PROFICIENCIA', calculo, ['#dependência', '#matriculado']],
  ['OUTROS', semTexto, []],
  ['SUB', {disciplina: calculo}, ['#sub']],
  ['QUALI', {disciplina: calculo, tpProva: 'DP ESPECIAL'}, ['#dp especial']],
  ['PENDENTES', {nome: 'REDES'}, ['#pendente']],
])('marks in %s of %j: %j', (cdItem, entrada, esperadas) => {
  expect(etiquetasDaEntrada(entrada, cdItem).map(({texto}) => texto)).toEqual(esperadas);
});
