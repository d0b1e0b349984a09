/*
 * Runs `buildMenus` over two tables of students. The first compares the titles in the side menu
 * and among the home screen's shortcuts, the second the flags for the welcome pages. Each case
 * names just the data that matters to it, and the rest comes from `ninguem`. Titles are compared
 * as one joined string, so a wrong order fails as well as a wrong entry.
 */
import {buildMenus, type MenuData} from './buildMenus';

const ligado = (...nomes: string[]) => nomes.map(nmServico => ({nmServico, flAtiva: true}));
/**
 * Adds the prefix that most keys here share: 'COLACAO' becomes MENU_LATERAL_ALUNO_COLACAO. Keys
 * with another prefix, as in `guia` and `calouro`, must be written out in full.
 */
const permitido = (...chaves: string[]) =>
  Object.fromEntries(chaves.map(chave => [`MENU_LATERAL_ALUNO_${chave}`, true]));

/**
 * The empty `permissoes` means "loaded, but nothing granted". That differs from undefined, for
 * which `buildMenus` returns two empty lists.
 */
const ninguem: MenuData = {
  servicos: [],
  permissoes: {},
  cursos: [],
  flPresencial: false,
  isLibraryAvailable: false,
  isCheckingLibrary: false,
};

/**
 * Keeps the order of the list, and gives an empty string for an empty list.
 */
const titulos = (menus: {title: string}[]) => menus.map(({title}) => title).join(', ');

/**
 * The three added fields belong to the test. They are taken out before the remaining fields go to
 * `buildMenus`.
 */
interface Caso extends Partial<MenuData> {
  aluno: string;
  menu: string;
  atalhos: string;
}

const guia = {MENU_LATERAL_GUIA_ACADEMICO_PRESENCIAL: true};
const comuns = permitido('FINANCEIRO_GERAL', 'MEU_CURSO_BOLETIM', 'BIBLIOTECAS');
/**
 * "Serviços" is among the shortcuts as soon as the permissions are known, even if none is granted,
 * but not in the side menu. In the first case the explicit undefined overwrites the empty object
 * of `ninguem`, so even "Serviços" is missing.
 */
const casos: Caso[] = [
  {aluno: 'permissions not known yet', permissoes: undefined, menu: '', atalhos: ''},
  {aluno: 'no permission', menu: '', atalhos: 'Serviços'},
  {
    aluno: 'no permission, laboratories on',
    servicos: ligado('LAB_VIRTUAL'),
    menu: '',
    atalhos: 'Laboratórios, Serviços',
  },
  {
    aluno: 'EAD, library open',
    permissoes: {...comuns, ...guia},
    isLibraryAvailable: true,
    menu: 'Biblioteca, Financeiro, Notas',
    atalhos: 'Biblioteca, Financeiro, Notas, Serviços',
  },
  {
    aluno: 'in-person, library closed',
    permissoes: {...comuns, ...guia},
    flPresencial: true,
    menu: 'Financeiro, Guia Acadêmico, Notas',
    atalhos: 'Financeiro, Guia Acadêmico, Notas, Serviços',
  },
  {
    aluno: 'permissions that are not exactly true',
    permissoes: {
      ...comuns,
      MENU_LATERAL_ALUNO_MEU_CURSO_BOLETIM: 'true' as never,
      MENU_LATERAL_ALUNO_FINANCEIRO_GERAL: 1 as never,
    },
    menu: '',
    atalhos: 'Serviços',
  },
  {
    aluno: 'old agreement',
    permissoes: permitido('SERVICOS_PAINEL_FINANCEIRO'),
    menu: 'Acordo Online',
    atalhos: 'Acordo Online, Serviços',
  },
  ...['FLAG_NOVA_RENEGOCIACAO', 'flagNovaRenegociacao'].map(nome => ({
    aluno: `new renegotiation by ${nome}`,
    permissoes: permitido('SERVICOS_PAINEL_FINANCEIRO'),
    servicos: ligado(nome),
    menu: '',
    atalhos: 'Serviços',
  })),
  {
    aluno: 'half of the graduation permissions',
    permissoes: permitido('COLACAO_DE_GRAU'),
    menu: '',
    atalhos: 'Serviços',
  },
  {
    aluno: 'about to graduate',
    permissoes: permitido('COLACAO_DE_GRAU', 'COLACAO'),
    menu: 'Colação de Grau',
    atalhos: 'Colação de Grau, Serviços',
  },
  {
    aluno: 'permissions whose switches are off',
    permissoes: permitido(
      'EMPREGABILIDADE',
      'MINHAS_COMPETENCIAS',
      'AGENDAMENTO_PROVA_DIGITAL',
      'OFFICE_365',
    ),
    servicos: [{nmServico: 'EXIBIR_EMPREGABILIDADE', flAtiva: false}],
    menu: '',
    atalhos: 'Serviços',
  },
  {
    aluno: 'the same with the switches on',
    permissoes: permitido(
      'EMPREGABILIDADE',
      'MINHAS_COMPETENCIAS',
      'AGENDAMENTO_PROVA_DIGITAL',
      'OFFICE_365',
    ),
    servicos: ligado(
      'EXIBIR_EMPREGABILIDADE',
      'EXIBIR_PSICOMETRICO',
      'AGENDAMENTO_AVALIACAO_DIGITAL',
      'OFFICE_365_APP',
    ),
    menu: 'Avaliação Digital, Drovenalia Carreiras, Minhas Competências, Office 365',
    atalhos: 'Avaliação Digital, Drovenalia Carreiras, Minhas Competências, Office 365, Serviços',
  },
];

// `aluno` serves the test's name alone, and `dados` keeps only fields of `MenuData`.
test.each(casos)('$aluno: menu "$menu"', ({aluno: _, menu, atalhos, ...dados}) => {
  const listas = buildMenus({...ninguem, ...dados});
  expect(titulos(listas.resultadoMenusDisponiveis)).toBe(menu);
  expect(titulos(listas.resultadoMenusDisponiveisGerais)).toBe(atalhos);
});

const ambientacao = permitido('VORTENA_EAD_AMBIENTACAO_VIRTUAL');
const calouro = {MENU_LATERAL_ESPACO_CALOURO: true};
// Each row holds a name, the data and the flags expected to be true. In the medicine row the
// second course is enough to replace the EAD page with the one for medicine, although the EAD
// switch is on.
test.each<[string, Partial<MenuData>, string[]]>([
  ['switches alone', {servicos: ligado('ESPACO_CALOURO_APP', 'EXIBIR_CONHECA_EAD')}, []],
  ['permissions alone', {permissoes: {...calouro, ...ambientacao}}, []],
  [
    'both',
    {
      servicos: ligado('ESPACO_CALOURO_APP', 'EXIBIR_CONHECA_EAD'),
      permissoes: {...calouro, ...ambientacao},
    },
    ['flMostrarEspacoCalouro', 'flMostrarConhecaEad'],
  ],
  [
    'medicine',
    {
      servicos: ligado('EXIBIR_CONHECA_EAD'),
      permissoes: ambientacao,
      cursos: [{cdCurso: '1'}, {cdCurso: 'HPOS_MED_7'}],
    },
    ['flMostrarConhecaPosMedicina'],
  ],
])('welcome pages with %s', (_, dados, esperadas) => {
  const listas = buildMenus({...ninguem, ...dados});
  // Other results, such as the lists, are dropped by their names. The flags keep the order in
  // which `buildMenus` returns them, so the expected names must follow that order.
  const mostradas = Object.entries(listas).filter(([nome, valor]) => nome.startsWith('flMostrar') && valor);
  expect(mostradas.map(([nome]) => nome)).toEqual(esperadas);
});
