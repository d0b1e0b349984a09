/*
 * Checks the pure functions behind the subject grid with tables of cases: which tiles appear and
 * in what order, which entries a search finds, and which marks an entry carries. The same subject
 * is used bare and wrapped, to cover both shapes.
 */
import {type CodigoCategoria, createRows, montarCategorias} from './categorias';
import {entradaCombina, type EntradaDisciplina, etiquetasDaEntrada} from './entradaDisciplina';

// With three columns, five tiles need one filler, six need none and seven need two.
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
  // Fillers have no `cdItem`, so their name stands in for it and shows where they are.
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
/**
 * Has neither name nor year, for the cases where nothing may be matched or marked.
 */
const semTexto = {cdShortname: 'X'};

// For pending entries `disciplina` is a plain code: "calc" must not find "CALC1", while the name
// beside it is searched.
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

// The digital mark comes last with its leading spaces, a missing text gives no mark, and `tpProva`
// on the wrapper replaces the default word.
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
