/*
 * Tables of cases for the filter rules and for the names of course types used in analytics.
 */
import {alternarModalidade, podeFiltrar, podeLimpar} from './alternarFiltro';
import {categoriaDaModalidade, TODOS} from './unidadesDeEnsino';

// Columns: the choice before, the value tapped, the choice after. The last case but one shows that
// tapping a chosen type can leave nothing chosen.
test.each([
  [[TODOS], 'EAD-TEC', ['EAD-TEC']],
  [['EAD-TEC'], 'EAD', ['EAD-TEC', 'EAD']],
  [['EAD-TEC', 'EAD'], TODOS, [TODOS]],
  [['EAD-TEC'], 'EAD-TEC', []],
  [[], TODOS, [TODOS]],
])('course types %j, then %s: %j', (antes, valor, depois) =>
  expect(alternarModalidade(antes, valor)).toEqual(depois),
);

test.each([
  [[], [], false, false],
  [[TODOS], [], true, false],
  [['EAD'], [], true, true],
  [[TODOS], [3], true, true],
  [[], [3], true, true],
])(
  'types %j and areas %j: to filter %s, to clear %s',
  (filtrosPorModalidade, filtrosPorNicho, filtrar, limpar) => {
    const filtros = {filtrosPorModalidade, filtrosPorNicho};
    expect([podeFiltrar(filtros), podeLimpar(filtros)]).toEqual([filtrar, limpar]);
  },
);

// 'EAD-POS' isn't a key of the names, so the first case covers its change into 'EAD'.
test.each([
  [{label: 'PÓS-GRADUAÇÃO', value: 'EAD-POS'} as const, 'Pós Graduação'],
  [{label: 'TÉCNICO', value: 'EAD-TEC'} as const, 'Técnico'],
  [undefined, 'Outros'],
])('the analytics call the type %j %s', (modalidade, nome) =>
  expect(categoriaDaModalidade(modalidade)).toBe(nome),
);
