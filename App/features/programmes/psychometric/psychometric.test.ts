import {parteDa, totaisDe} from './competencias';
import {graficoDe} from './graficoDe';
import {notasDa} from './notasDa';
import {tracado} from './tracado';

const ponto = (nmTipoCompetencia: string, nrLatenciaNormalizada: unknown, nrSemestre: number) =>
  ({nmTipoCompetencia, nrLatenciaNormalizada, nrAno: 2025, nrSemestre}) as never;
const simulado = (notas: Record<string, unknown>) =>
  ({
    avaliacaoItens: Object.entries(notas).map(([nome, nrLatencia]) => ({
      nmCompetencia: `LAT_${nome}`,
      nrLatencia,
    })),
  }) as never;

test('learning: each competence has its own colour, and each score its own period', () => {
  const grafico = graficoDe(
    {
      grafico: [
        ponto('LAT_INTERPRETACAO', 40, 51),
        ponto('LAT_RACIOCINIO', '55.5', 52),
        ponto('LAT_INTERPRETACAO', null, 52),
        ponto('LAT_RACIOCINIO', 60, 53),
        ponto('LAT_INTERPRETACAO', 70, 53),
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

test('professional: a line follows its competence through all mock exams, wherever each lists it', () => {
  const grafico = graficoDe(
    {
      grafico: [ponto('PROFISSIONAL', 1, 51)],
      disciplinasLatencias: [
        simulado({ETICA: 10, A: 1, B: 2, C: 3, D: 4, PENSAMENTO_CRITICO: 20}),
        simulado({PENSAMENTO_CRITICO: 30}),
        simulado({}),
      ],
    },
    1,
  );
  expect(grafico?.periodos).toEqual(['2025/51']);
  const [etica, , , , , pensamento] = grafico?.linhas ?? [];
  expect(etica).toEqual({nome: 'ETICA', cor: '#246897', valores: [10, null, null]});
  expect(pensamento).toEqual({nome: 'PENSAMENTO CRITICO', cor: '#246897', valores: [20, 30, null]});
});

test('without a period, or without a score, there is no chart', () => {
  expect(graficoDe({grafico: null}, 0)).toBeUndefined();
  expect(graficoDe({grafico: [ponto('LAT_RACIOCINIO', null, 51)]}, 0)).toBeUndefined();
  expect(graficoDe({grafico: [], disciplinasLatencias: [simulado({ETICA: 10})]}, 1)).toBeUndefined();
  expect(graficoDe({grafico: [ponto('PROFISSIONAL', 1, 51)]}, 1)).toBeUndefined();
});

test('a line breaks off where a score is missing', () => {
  expect(tracado([[0, 1], [1, 2], null, [3, 4], [4, 5]])).toBe('M0 1L1 2M3 4L4 5');
});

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

test('the averages name their levels, or that there is none', () => {
  const media = {nmCompetencia: 'INTERPRETACAO', nrMediaLatencia: 57, dsCompetencia: 'Explorador'};
  expect(totaisDe({mediasLatencias: [media]})).toEqual({
    interpretacao: '57.00% - Explorador',
    raciocinio: '0% - (- -)',
  });
});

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
