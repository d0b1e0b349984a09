/*
 * Checks the rules by which labs, atlases and experiments are offered, with small made-up lists
 * and no server.
 */
import {atlasPermitidos, cartoesDe, disciplinasDe, nomeDoAtlas} from './laboratorios';

/**
 * Builds a permission check that grants just the names listed; com() grants none.
 */
const com =
  (...permissoes: string[]) =>
  (permissao: string) =>
    permissoes.includes(permissao);

/**
 * The starting point for the card cases; each row overrides only what it is about.
 */
const nada = {isPermitido: com(), flTemAtlas: false, flTemExperimentos: false, flServicosExternos: true};

test.each([
  ['nothing known yet', {}, ['(ATLAS)', '(LAB_VIRTUAL)']],
  ['atlases and experiments', {flTemAtlas: true, flTemExperimentos: true}, ['ATLAS', 'LAB_VIRTUAL']],
  ['outside services off, no experiments', {flServicosExternos: false}, ['(ATLAS)', 'LAB_VIRTUAL']],
  [
    'web labs that the student may use',
    {isPermitido: com('PERMISSAO_LABORATORIO_PEDAGOGIA', 'PERMISSAO_LAB_MDD_FARM_BIO')},
    ['(ATLAS)', '(LAB_VIRTUAL)', 'PEDAGOGIA', 'MDD'],
  ],
])('cards with %s; in brackets those that take no press', (_, disponivel, esperados) => {
  // A disabled card appears as '(ATLAS)', so one comparison covers order, presence and state.
  const cartoes = cartoesDe({...nada, ...disponivel});
  expect(cartoes.map(({id, flHabilitado}) => (flHabilitado ? id : `(${id})`))).toEqual(esperados);
});

test('an atlas is offered to those who have its permission, by the first name that it has', () => {
  const atlas = [
    {
      idAtlas: 1,
      permissao: {nmPermissao: 'ATLAS_ANATOMIA'},
      nmAtlas: '',
      dsTitulo: 'Anatomia',
      nome: 'Outro',
    },
    {idAtlas: 2, permissao: {nmPermissao: 'ATLAS_ANATOMIA'}},
    {idAtlas: 3, permissao: {nmPermissao: 'ATLAS_HISTOLOGIA'}},
    {idAtlas: 4, permissao: null},
  ];
  // The first atlas has an empty nmAtlas and falls to dsTitulo; the second has no name and takes
  // its id. The other two lack the permission.
  expect(atlasPermitidos(atlas, com('ATLAS_ANATOMIA')).map(nomeDoAtlas)).toEqual(['Anatomia', 'Atlas 2']);
});

test('experiments of one subject stand together, wherever they are in the list', () => {
  const experimentos = [
    {idLab: 1, nmDisciplina: 'Química'},
    {idLab: 2, nmDisciplina: 'Física'},
    {idLab: 3, nmDisciplina: 'Química'},
    {idLab: 4, nmDisciplina: ''},
    {idLab: 5},
  ];
  // Química comes first because it is met first, and gathers 1 and 3; experiments 4 and 5 have no
  // subject and drop out.
  expect(
    disciplinasDe(experimentos).map(({nmDisciplina, experimentos: seus}) => [
      nmDisciplina,
      ...seus.map(({idLab}) => idLab),
    ]),
  ).toEqual([
    ['Química', 1, 3],
    ['Física', 2],
  ]);
});
