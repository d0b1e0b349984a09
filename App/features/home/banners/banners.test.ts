/*
 * Checks the two pure functions behind the home banners: which banners a student gets, and how
 * wide they are. The first table changes one ordinary student a little per case and compares both
 * the visible banners and their count. The second works through widths for a phone and two
 * tablets.
 */
import type {Disciplina} from '@/api/main/ambiente/disciplinasTypes';
import {larguraDoBanner, larguraInicial} from './larguraBanner';
import {selecionarBanners} from './selecionarBanners';

/**
 * The parameter type isn't exported, so it is taken from the function.
 */
type Aluno = Parameters<typeof selecionarBanners>[0];

/**
 * The neutral starting point: the student type is known and nothing excludes the student, so a
 * case needs to change only one flag.
 */
const user = {inicializado: true, isFetchinngTipoAluno: false, isBlackList: false, isColaborador: false};
/**
 * Takes `unknown` so that a case can pass null or a number as the name; the cast gets these past
 * the type check.
 */
const disciplina = (nmDisciplina: unknown, flAtivo = true): Disciplina => ({
  cdShortname: 'X',
  nmDisciplina: nmDisciplina as string | null,
  flAtivo,
});
const palvinco: Aluno = {
  user,
  disciplinas: [],
  flPalvinco: true,
  flPalvincoNovo: true,
  permissoes: {MENU_LATERAL_ALUNO_SERVICOS_CAMPANHA_PALVINCO: true, MENU_LATERAL_ALUNO_PALVINCO_NOVO: true},
};

/**
 * An empty list yields its length 0, which `filter(Boolean)` drops together with the false flags.
 * The order of the entries matters, since the result is compared with `toEqual`.
 */
function visiveis(aluno: Aluno) {
  const banners = selecionarBanners(aluno);
  return [
    banners.aulasInaugurais.length && 'aulas',
    banners.isExibirPalvincoNovo && 'afiliado',
    banners.isExibirPalvinco && 'palvinco',
    banners.disciplinasSGC.length && 'sgc',
    banners.disciplinasPreparese.length && 'vaverav',
    banners.isExibirProjetoExtensao && 'extensao',
  ].filter(Boolean);
}

// The count is given apart from the names because the two can differ: presence and internship
// permissions count 2 with nothing visible. A subject whose name matches two lists counts twice.
test.each<[string, Aluno, string[], number]>([
  ['an ordinary student with both programmes', palvinco, ['afiliado', 'palvinco'], 2],
  ['an employee', {...palvinco, user: {...user, isColaborador: true}}, ['afiliado'], 1],
  ['a student kept out of the programme', {...palvinco, user: {...user, isBlackList: true}}, ['afiliado'], 1],
  ['a student whose type never came', {...palvinco, user: {...user, isFetchinngTipoAluno: true}}, [], 0],
  ['one programme switched off', {...palvinco, flPalvinco: false}, ['afiliado'], 1],
  ['missing permissions', {...palvinco, permissoes: undefined}, [], 0],
  [
    'permissions that only count',
    {
      ...palvinco,
      permissoes: {EXIBIR_PRESENCA: true, MENU_LATERAL_ALUNO_ESTAGIO_ORIGATORIO_REMUNERADO: true},
    },
    [],
    2,
  ],
  [
    'one subject behind two banners',
    {...palvinco, permissoes: {}, disciplinas: [disciplina('AULA INAUGURAL - VAVERAV-ID')]},
    ['aulas', 'vaverav'],
    2,
  ],
  [
    'subjects that are inactive, nameless, named by a number or in another case',
    {
      ...palvinco,
      permissoes: {MENU_LATERAL_ATIVIDADES_EXTENSAO: true},
      disciplinas: [
        disciplina('CALOURO LIVE', false),
        disciplina(null),
        disciplina(7),
        disciplina('Vaverav-id'),
      ],
    },
    ['extensao'],
    1,
  ],
])('%s', (_, aluno, esperados, quantidade) => {
  expect(visiveis(aluno)).toEqual(esperados);
  expect(selecionarBanners(aluno).quantidadeBanners).toBe(quantidade);
});

/**
 * The initial width here is 360 / 1.5 - 40 = 200. Two banners need (180 - 40) * 2 + 40 = 320 and
 * fit, so each gets 180; three need 460 and keep 200.
 */
const celular = {largura: 360, isTablet: false};
/**
 * Three banners need (375 - 40) * 3 + 40 = 1045, just under 1050, so each gets a third.
 */
const tablet = {largura: 1050, isTablet: true};
/**
 * Chosen for the limit: three banners need (400 - 40) * 3 + 40 = 1120, exactly the width. That no
 * longer counts as fitting, so they keep 360.
 */
const tabletLargo = {largura: 1120, isTablet: true};

test.each([
  ['none: as at first', 0, celular, 200],
  ['one: the whole width', 1, celular, 340],
  ['two: a half each', 2, celular, 180],
  ['three: as before', 3, celular, 200],
  ['none on a tablet', 0, tablet, 335],
  ['three on a tablet: a third each', 3, tablet, 350],
  ['three on a wide tablet: as before', 3, tabletLargo, 360],
  ['two on a wide tablet: a half each', 2, tabletLargo, 560],
])('width of the banners with %s', (_, quantidade, tela, largura) => {
  // `toBeCloseTo` allows for the rounding that dividing by 2.8 and 1.5 leaves.
  expect(larguraDoBanner(larguraInicial(tela), quantidade, tela)).toBeCloseTo(largura);
});
