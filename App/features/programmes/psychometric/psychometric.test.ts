/*
 * Checks the path from server scores to what the psychometric screens draw: periods and lines of
 * the chart, its legend, the path of a line, the filled part of a ring, and the texts for averages
 * and details. On tab 0 the periods and scores both come from `grafico`. On tab 1 `grafico` gives
 * the periods, while the scores come from `disciplinasLatencias`, one value per mock exam.
 */
import {nomeDa, parteDa, totaisDe} from './competencias';
import {graficoDe, legendaDe} from './graficoDe';
import {notasDa} from './notasDa';
import {tracado} from './tracado';

/**
 * The year is fixed, so `nrSemestre` alone separates the periods. `as never` lets a test pass
 * strings and null as scores.
 */
const ponto = (nmTipoCompetencia: string, nrLatenciaNormalizada: unknown, nrSemestre: number) =>
  ({nmTipoCompetencia, nrLatenciaNormalizada, nrAno: 2025, nrSemestre}) as never;
/**
 * The order of the keys in `notas` becomes the order of the items, on which the order of the lines
 * depends.
 */
const simulado = (notas: Record<string, unknown>) =>
  ({
    avaliacaoItens: Object.entries(notas).map(([nome, nrLatencia]) => ({
      nmCompetencia: `LAT_${nome}`,
      nrLatencia,
    })),
  }) as never;

// The points arrive as 53, 51, 52 and must come out sorted. Interpretação has null in 52, so its
// values are 40, null, 70, and the text '55.5' is read as a number.
test('learning: each competence has its own colour, and each score its own period, in the order of time', () => {
  const grafico = graficoDe(
    {
      grafico: [
        ponto('LAT_INTERPRETACAO', 70, 53),
        ponto('LAT_RACIOCINIO', 60, 53),
        ponto('LAT_INTERPRETACAO', 40, 51),
        ponto('LAT_RACIOCINIO', '55.5', 52),
        ponto('LAT_INTERPRETACAO', null, 52),
      ],
    },
    0,
  );
  expect(grafico).toEqual({
    periodos: ['2025/51', '2025/52', '2025/53'],
    linhas: [
      {nome: 'Interpretação', cor: '#48b0f7', valores: [40, null, 70]},
      {nome: 'Raciocínio Lógico', cor: '#005387', valores: [null, 55.5, 60]},
    ],
  });
});

// The second exam lists ETICA before PENSAMENTO_CRITICO, so matching by position would give 30 to
// the wrong line. The empty third exam still takes a place, as null in each line.
test('professional: a line follows its competence through all mock exams, under its own name', () => {
  const grafico = graficoDe(
    {
      grafico: [ponto('PROFISSIONAL', 1, 51)],
      disciplinasLatencias: [
        simulado({PENSAMENTO_CRITICO: 20, TRABALHO_EM_EQUIPE: 5, ETICA: 10}),
        simulado({ETICA: 30, PENSAMENTO_CRITICO: 40}),
        simulado({}),
      ],
    },
    1,
  );
  expect(grafico).toEqual({
    periodos: ['2025/51'],
    linhas: [
      {nome: 'Pensamento Crítico', cor: '#7de1ee', valores: [20, 40, null]},
      {nome: 'Trabalho em equipe', cor: '#246897', valores: [5, null, null]},
      {nome: 'Ética', cor: '#46a07a', valores: [10, 30, null]},
    ],
  });
  // Liderança and Proatividade have no line here, yet the legend on this tab lists them too.
  expect(legendaDe(grafico, 1).map(({nome, cor}) => `${cor} ${nome}`)).toEqual([
    '#246897 Trabalho em equipe',
    '#46a07a Ética',
    '#e2e60b Liderança',
    '#7de1ee Pensamento Crítico',
    '#b14bda Proatividade',
  ]);
});

// None of the six names is a known competence, and the legend must still hold them all, in the
// order of the lines.
test('the legend names every line, also where there are more than colours', () => {
  const notas = {A: 1, B: 2, C: 3, D: 4, E: 5, F: 6};
  const grafico = graficoDe(
    {grafico: [ponto('PROFISSIONAL', 1, 51)], disciplinasLatencias: [simulado(notas)]},
    1,
  );
  expect(legendaDe(grafico, 1).map(({nome}) => nome)).toEqual(Object.keys(notas));
});

// The four cases are: no `grafico`, a period whose only score is null, a mock exam with a score
// but no period, and a period without mock exams.
test('without a period, or without a score, there is no chart', () => {
  expect(graficoDe({grafico: null}, 0)).toBeUndefined();
  expect(graficoDe({grafico: [ponto('LAT_RACIOCINIO', null, 51)]}, 0)).toBeUndefined();
  expect(graficoDe({grafico: [], disciplinasLatencias: [simulado({ETICA: 10})]}, 1)).toBeUndefined();
  expect(graficoDe({grafico: [ponto('PROFISSIONAL', 1, 51)]}, 1)).toBeUndefined();
});

// The point after null starts with M, which moves the pen without drawing, so 1,2 and 3,4 are not
// joined.
test('a line breaks off where a score is missing', () => {
  expect(tracado([[0, 1], [1, 2], null, [3, 4], [4, 5]])).toBe('M0 1L1 2M3 4L4 5');
});

// The part has two decimals, so 81.25 gives 0.81 and not 0.8125. Null and an empty text leave the
// ring empty.
test.each([
  [57, 0.57],
  ['81.25', 0.81],
  [100, 1],
  [0, 0],
  [null, 0],
  ['', 0],
])('a mean of %p fills %d of the ring', (nrMediaLatencia, parte) => {
  expect(parteDa({nrMediaLatencia} as never)).toBe(parte);
});

// On tab 1 the name is 'Pensamento critico', without the capital and the accent that the chart
// uses for the same competence.
test.each([
  ['RACIOCINIO_LOGICO', 0, 'Raciocínio Lógico'],
  ['PENSAMENTO_CRITICO', 1, 'Pensamento critico'],
] as const)('the competence %s on tab %d is called "%s"', (nmCompetencia, aba, nome) => {
  expect(nomeDa({nmCompetencia}, aba)).toBe(nome);
});

// Only one average is given, so the other falls back to '0% - (- -)', without the two decimals of
// a real score.
test('the averages name their levels, or that there is none', () => {
  const media = {nmCompetencia: 'INTERPRETACAO', nrMediaLatencia: 57, dsCompetencia: 'Explorador'};
  expect(totaisDe({mediasLatencias: [media]})).toEqual({
    interpretacao: '57.00% - Explorador',
    raciocinio: '0% - (- -)',
  });
});

// The same three items go through both layouts. For subjects the third is dropped, and the null
// band becomes '- -' after the separator, hence '65.50% - - -'. For mock exams the bands are left
// out and the null score still has its row.
test('details of a subject and of a mock exam', () => {
  const avaliacaoItens = [
    {nmCompetencia: 'LAT_INTERPRETACAO', nrLatencia: 80, dsFaixa: 'Alto'},
    {nmCompetencia: 'LAT_RACIOCINIO', nrLatencia: '65.5' as never, dsFaixa: null},
    {nmCompetencia: 'LAT_PENSAMENTO_CRITICO', nrLatencia: null},
  ];
  expect(notasDa({avaliacaoItens}, 'profissionais')).toEqual([
    {rotulo: 'INTERPRETAÇÃO NÍVEL - FAIXA:', valor: '80.00% - Alto'},
    {rotulo: 'RACIOCÍNIO LÓGICO NÍVEL - FAIXA:', valor: '65.50% - - -'},
  ]);
  expect(notasDa({avaliacaoItens}, 'psicograficas')).toEqual([
    {rotulo: 'INTERPRETACAO:', valor: '80.00%'},
    {rotulo: 'RACIOCINIO:', valor: '65.50%'},
    {rotulo: 'PENSAMENTO CRITICO:', valor: '- -%'},
  ]);
});
