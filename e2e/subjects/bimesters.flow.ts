/*
 * Checks the bimesters of an in-person subject: classes loaded page by page, a single class opened
 * in place of the list, and the messages for empty and failed loads. Each test starts on the
 * subject's page, and faults that fail or hold an answer decide which state the sheet shows. The
 * server's record of requests then tells whether a page was asked for too often.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, test} from '../fixtures';

test.use({login: {username: '223456-1', password: 'norvel123'}});

const civil = {
  cdShortname: 'DCIV1_51_2026',
  nmDisciplina: 'DIREITO CIVIL I',
  ano: 2026,
  dsCaminhoTemplate: 'template-presencial-1',
};
const VAZIO = 'Cadastro de conteúdo em andamento.';
const FALHA = 'Não foi possível carregar as aulas.';

const tile = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const aulas = (page: Page) => page.getByRole('button', {name: /^#\d/});
/**
 * Playwright clicks the centre by default, where an open sheet may cover the backdrop; this point
 * lies near the top edge.
 */
const fechar = (page: Page) =>
  page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});

test.beforeEach(({page}) => page.goto(screenAddress('DisciplinaScreen', {disciplina: civil})));

test('the classes of a bimester come page by page, and one opens in their place', async ({page, server}) => {
  await expect(page.getByText('Módulo: 2026/-')).toBeVisible();
  await tile(page, '1° BIM').click();
  await expect(aulas(page)).toHaveCount(5);
  await expect(aulas(page).first()).toContainText('Teórico • carga horária 4h/a');

  const verMais = tile(page, 'Ver mais');
  // The failure must leave "Ver mais" in place, as the next tap uses it to ask for the same page
  // again.
  await server.control.fault('getListAulasEstruturadas', {status: 500});
  await verMais.click();
  await expect(page.getByText(FALHA)).toBeVisible();
  // While the answer is held, the second tap must not start another request.
  await server.control.fault('getListAulasEstruturadas', {hold: true});
  await verMais.click();
  await verMais.click();
  await server.control.release();
  // The first page brought 5 classes and the second the last 2, so nothing is left to ask for.
  await expect(aulas(page)).toHaveCount(7);
  await expect(verMais).toHaveCount(0);

  await server.control.fault('/aula-estruturada/', {status: 500, times: 4});
  await aulas(page).last().click();
  await expect(page.getByText('Não foi possível carregar a aula.')).toBeVisible();
  // Missing study material alone doesn't stop the class from opening; its section is left out.
  await server.control.fault('getMaterialEstudoAulaEstruturada', {status: 500});
  await page.getByText('Recarregar').click();
  await expect(page.getByText('Orientação de Estudos')).toBeVisible();
  await expect(page.getByText('• Metodologia do trabalho acadêmico • 2019')).toBeVisible();
  await expect(page.getByText('Material de Estudo')).toHaveCount(0);
  await page.getByText('Voltar').click();
  await expect(aulas(page)).toHaveCount(7);

  // The last character of the path is the page, which works for pages of one digit. Page 2 appears
  // twice: the failed request and the repeated one, with none for the extra tap.
  const paginas = (await server.control.received('getListAulasEstruturadas')).map(({path}) => path.at(-1));
  expect(paginas).toEqual(['1', '2', '2']);
  await expect.poll(() => eventosDe(server, 'AulaEstruturadaComponent')).toEqual(['ACESSO A TELA | 1']);
});

test('a bimester without classes says so; one that does not load says that, and loads later', async ({
  page,
  server,
}) => {
  await tile(page, '3° BIM').click();
  await expect(page.getByText(VAZIO)).toBeVisible();
  await fechar(page);

  await server.control.fault('getListAulasEstruturadas', {status: 500});
  // List and count both fail, so the sheet can't take the bimester for an empty one.
  await server.control.fault('getCountAulasEstruturadas', {status: 500});
  await tile(page, '1° BIM').click();
  await expect(page.getByText(FALHA)).toBeVisible();
  await server.control.fault('getListAulasEstruturadas', {hold: true});
  await page.getByText('Recarregar').click();
  // During the reload the sheet has to show progress, because "no classes" isn't known yet.
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toBeVisible();
  await expect(page.getByText(VAZIO)).toHaveCount(0);
  await server.control.release();
  await expect(tile(page, 'Ver mais')).toBeVisible();
});

test('all activities of the subject are listed, and its coffee room', async ({page}) => {
  // This replaces the page opened before each test: same template, but a subject that has
  // activities.
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: {...civil, cdShortname: 'CALC1_51_2026'}}));
  await tile(page, 'Atividades Avaliativas').click();
  await expect(page.getByRole('button', {name: /^SEMANA \d/})).toHaveCount(6);
  await fechar(page);
  await tile(page, 'Sala do Café').click();
  await expect(page.getByText('Apresente-se à turma')).toBeVisible();
});
