import type {MainApiClient} from '@/api/main/MainApi';
import {buscarEscolha, type Escolha, situacaoDa} from './escolha';
import {montarHistorico} from './historico';
import {lerIngresso, lerPeriodo, type PeriodoOfertado, primeiroModulo} from './modulos';
import {buscarPerfil, perfilDoCadastro} from './perfil';

// Year and code count together: 51 in 2023 is a newcomer, but code 2 in the same year and code 54
// in 2022 are not. Strings work like numbers.
test.each([
  [2023, 51, 'ingressante'],
  ['2024', '53', 'ingressante'],
  [2023, 2, 'veterano'],
  [2022, 54, 'veterano'],
])('who entered in %s with code %s is "%s"', (anoIngresso, semIngresso, tipoPerfil) => {
  expect(perfilDoCadastro([{anoIngresso, semIngresso}]).tipoPerfil).toBe(tipoPerfil);
});

test('without registration data the programme is not offered', () => {
  // An empty list and no list at all must give the same result.
  for (const cadastro of [[], undefined])
    expect(perfilDoCadastro(cadastro)).toEqual({tipoPerfil: 'naoHabilitado'});
});

// The last column is the number of requests. The study centre is asked first, then the course,
// then the registration data, and the search stops at the first answer that rules the student out
// or fails. So a centre outside the programme takes one request and a full check takes three.
test.each<[string, Record<string, unknown>, string | undefined, number]>([
  ['a study centre outside the programme', {grupo: ['1']}, 'naoHabilitado', 1],
  ['the same, told by a number', {grupo: [1]}, 'naoHabilitado', 1],
  ['a course outside the programme', {curso: [{flCartavia: false}]}, 'naoHabilitado', 2],
  ['a course that says nothing', {curso: [{}]}, 'veterano', 3],
  ['no study centre in the answer', {grupo: []}, 'veterano', 3],
  ['a study centre that could not be looked up', {grupo: undefined}, undefined, 1],
  ['an unknown course', {curso: []}, undefined, 2],
  ['registration data that could not be read', {cadastro: undefined}, undefined, 3],
])('%s', async (_, respostas, tipoPerfil, pedidos) => {
  // The case is spread last, so even an explicit undefined replaces the default and makes that
  // request fail.
  const dados = {grupo: ['0'], curso: [{flCartavia: true}], cadastro: [{anoIngresso: 2020}], ...respostas};
  const pedir = jest.fn(async (nome: keyof typeof dados) => ({
    ok: dados[nome] !== undefined,
    data: dados[nome],
  }));
  // Each method reports its name to pedir, so that one mock counts all three requests.
  const api = {
    buscarGrupo: () => pedir('grupo'),
    buscaDadosCurso: () => pedir('curso'),
    getDadosCadastraisCartavia: () => pedir('cadastro'),
  } as unknown as MainApiClient;
  const perfil = await buscarPerfil(api, 'EGRAD_GEO');
  // A failed load becomes undefined here, which keeps it apart from 'naoHabilitado'.
  expect(perfil.ok ? perfil.data?.tipoPerfil : undefined).toBe(tipoPerfil);
  expect(pedir).toHaveBeenCalledTimes(pedidos);
});

// The first choice is for two modules after the entry, counting 51 to 54 within a year. From 51
// that is 53 of the same year; from 53 it passes the end of the year and becomes 51 of 2026.
test.each([
  [51, 2025, 53],
  [52, 2025, 54],
  [53, 2026, 51],
  [54, 2026, 52],
])('a newcomer of module %i of 2025 first chooses for %i/%i', (entrada, ano, semestre) => {
  expect(primeiroModulo({ano: 2025, semestre: entrada})).toEqual({ano, semestre});
});

// A code such as 1 lies outside 51 to 54, so there is no module to wait for.
test('other entries have no first module', () => {
  expect(primeiroModulo({ano: 2025, semestre: 1})).toBeUndefined();
});

/**
 * The cast lets a case pass numbers or strings, as both must be read alike. The period is the
 * current one unless a case says otherwise.
 */
const periodo = (nrAno: unknown, nrSemestre: unknown, flVigente = true) =>
  lerPeriodo({nrAno, nrSemestre} as never, flVigente);

describe('what a student can do', () => {
  // Starts from a current period, 53 of 2025, with nothing chosen, so that each case names only
  // its differences.
  const escolha = (mudanca: Partial<Escolha>): Escolha => ({
    periodo: periodo(2025, 53),
    flEscolheu: false,
    flImpressao: false,
    flConcluido: false,
    ...mudanca,
  });
  const entrada = (anoIngresso: unknown, semIngresso: unknown) =>
    lerIngresso({anoIngresso, semIngresso} as never);

  // An entry in 52 of 2025 may first choose for 54. With 53 on offer it is too early, and with 54
  // it is a first choice. Having no period comes before this check, so that entry then gives
  // 'semPeriodo'. A finished course matters only if a choice exists.
  test.each<[string, Partial<Escolha>, unknown, string]>([
    ['nothing chosen for this module', {}, entrada(2022, 1), 'primeiraEscolha'],
    ['a choice for this module', {flEscolheu: true}, entrada(2022, 1), 'troca'],
    ['a choice, the course finished', {flEscolheu: true, flConcluido: true}, undefined, 'concluido'],
    ['no choice, the course finished', {flConcluido: true}, undefined, 'primeiraEscolha'],
    ['only the next period', {periodo: periodo(2025, 53, false)}, undefined, 'semPeriodo'],
    ['no period', {periodo: undefined}, entrada(2025, 52), 'semPeriodo'],
    ['first module still to come', {}, entrada('2025', '52'), 'cedoDemais'],
    ['first module on offer', {periodo: periodo('2025', '54')}, entrada(2025, 52), 'primeiraEscolha'],
    ['first module in the next year', {periodo: periodo(2025, 54)}, entrada(2025, 53), 'cedoDemais'],
    ['that year begun', {periodo: periodo(2026, 51)}, entrada(2025, 53), 'primeiraEscolha'],
  ])('%s', (_, mudanca, ingresso, situacao) => {
    expect(situacaoDa(escolha(mudanca), ingresso as PeriodoOfertado | undefined)).toBe(situacao);
  });
});

describe('what is known of the choice', () => {
  // Builds an answer as the API client would give it. A web page in place of data isn't ok even
  // with status 200, and without a status there was no answer.
  const resposta = (status?: number, data?: unknown) => ({
    ok: status === 200 && data !== '<html>',
    status,
    data,
  });
  // The year is a number and the module a string, which must still match the choice's joined
  // '202553'.
  const atual = resposta(200, {nrAno: 2025, nrSemestre: '53'});
  const seguinte = resposta(200, {nrAno: 2025, nrSemestre: 54});
  const escolhida = resposta(200, {anoSemestre: '202553', flImpressao: true});

  // A 404 means that there is none, so the search goes on or the student has yet to choose. A 500,
  // a web page or no answer must end as 'falha', so that a fault never looks like a missing
  // choice.
  test.each<[string, object, string]>([
    ['a choice for the current period', {}, 'troca'],
    ['none yet', {ultima: resposta(200)}, 'primeiraEscolha'],
    ['none yet, told by an error', {ultima: resposta(404)}, 'primeiraEscolha'],
    ['a choice that could not be read', {ultima: resposta(500)}, 'falha'],
    ['a page in the place of the choice', {ultima: resposta(200, '<html>')}, 'falha'],
    ['only the next period', {vigente: resposta(404)}, 'semPeriodo'],
    ['no period at all', {vigente: resposta(404), proximo: resposta(404)}, 'semPeriodo'],
    ['the current period broken', {vigente: resposta(500)}, 'falha'],
    ['the next period broken', {vigente: resposta(404), proximo: resposta(500)}, 'falha'],
    ['a page of a firewall', {vigente: resposta(403, '<html>')}, 'falha'],
    ['no line', {vigente: resposta()}, 'falha'],
  ])('%s', async (_, mudanca, esperada) => {
    // The defaults describe a student with a choice for the current period; a case replaces single
    // answers.
    const {vigente, proximo, ultima} = {vigente: atual, proximo: seguinte, ultima: escolhida, ...mudanca};
    const api = {
      getPeriodoVigente: async () => vigente,
      getProximoPeriodo: async () => proximo,
      getUltimaEscolhaCartavia: async () => ultima,
      // This request fails in each case, yet most cases expect a situation, so its failure must
      // not fail the whole load.
      getStatusAluno: async () => resposta(500),
    } as unknown as MainApiClient;
    const escolha = await buscarEscolha(api);
    // No entry module is given, so 'cedoDemais' plays no part here. A failed load and a load
    // without data both count as 'falha'.
    expect(escolha.ok && escolha.data ? situacaoDa(escolha.data, undefined) : 'falha').toBe(esperada);
  });
});

test('the history names one choice a module, and which of them is the one on offer', () => {
  // Entries 1 and 2 belong to the same module, and only the first of them is kept. Entry 3 has no
  // answer text but still stays in the list.
  const historico = [
    {id: 1, ano: 2025, semestre: 53, anoSemestre: 202553, dsResposta: 'Livro Impresso'},
    {id: 2, ano: 2025, semestre: 53, anoSemestre: 202553, dsResposta: 'Internet Patrocinada'},
    {id: 3, ano: 2025, semestre: 52, anoSemestre: 202552},
  ];
  // The module on offer is given as strings and the history holds numbers, so the comparison must
  // work across both. Only entry 1 matches 53 of 2025 and is active.
  expect(
    montarHistorico(historico, {ano: '2025', semestre: '53'} as never).map(({id, flAtiva}) => [id, flAtiva]),
  ).toEqual([
    [1, true],
    [3, false],
  ]);
});
