/*
 * Drives the internship screen in a browser, signed in as one student unless a block sets another
 * login. Each test starts at the address of the screen and then walks on by pressing buttons and
 * tabs, found by role and visible name, so the Portuguese wording is part of what is checked.
 * Failures are set on the server before the page asks for the data, and the screen has to recover
 * through its reload button.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, test} from '../fixtures';
import {abrirEntrada, ALUNA} from './passos';

test.use({login: {username: ALUNA, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const VAZIO = 'Nenhum estágio encontrado nesta categoria.';

test('a list that could not be loaded can be tried again, and keeps its tabs in step', async ({
  page,
  server,
}) => {
  // With times null the failure lasts until clearFaults, so changing the tab can't load the list
  // in the meantime.
  await server.control.fault('getListaEstagio', {status: 500, times: null});
  await page.goto(screenAddress('EstagioScreen'));
  await expect(page.getByText('Não foi possível carregar os estágios.')).toBeVisible();
  await page.getByRole('tab', {name: 'Remunerado'}).click();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await expect(botao(page, /ESTÁGIO SUPERVISIONADO/)).toHaveCount(2);
  // Remunerado was chosen while the list was failing. After the reload Obrigatório is selected and
  // its two entries are shown, so tab and list agree.
  await expect(page.getByRole('tab', {name: 'Obrigatório', selected: true})).toBeVisible();
  await page.getByRole('tab', {name: 'Remunerado'}).click();
  await expect(botao(page, /Agência Ponte de Talentos/)).toBeVisible();
  await expect(botao(page, /ESTÁGIO/)).toHaveCount(0);
});

test.describe('without internships', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});
  test('both tabs say so', async ({page}) => {
    await page.goto(screenAddress('EstagioScreen'));
    await expect(page.getByText(VAZIO)).toBeVisible();
    await page.getByRole('tab', {name: 'Remunerado'}).click();
    await expect(page.getByText(VAZIO)).toBeVisible();
  });
});

test('the evolution of the subject counts the closed days', async ({page, server}) => {
  // Without times the failure is spent on the first request, so Recarregar gets a real answer.
  await server.control.fault('getEvolucaoEstagio', {status: 500});
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Evolução da disciplina/);
  await expect(page.getByText('Evolução da Disciplina', {exact: true})).toBeVisible();
  await expect(page.getByText('Ocorreu um erro ao carregar os dados')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('EM ANDAMENTO')).toBeVisible();
  await expect(page.getByText(/^\d\d\/\d\d\/\d{4} até \d\d\/\d\d\/\d{4}$/)).toBeVisible();
  // The three values belong together: 100 - 16.33 = 83.67 hours.
  for (const horas of ['100 horas', '16.33 horas', '83.67 horas']) {
    await expect(page.getByText(horas, {exact: true})).toBeVisible();
  }
});

test('instructions by kind of internship and course open outside the app', async ({page}) => {
  await page.goto(screenAddress('EstagioScreen'));
  await botao(page, /Para ver as instruções do estágio, clique aqui!/).click();
  await botao(page, 'Licenciatura').click();
  const secoes = page.getByRole('heading', {name: /^(Tutoriais|Trilhas|Manuais)$/});
  await expect(secoes).toHaveText(['Tutoriais', 'Trilhas', 'Manuais']);
  // The wait starts before the click, because a popup that opens during the click would otherwise
  // be missed.
  const video = page.waitForEvent('popup');
  await botao(page, 'Como enviar o termo de consentimento').click();
  await expect((await video).getByText(/\/video\/\d{9}\/\d{10} \| title: 0/)).toBeVisible();

  await botao(page, 'Voltar').click();
  await page.getByRole('tab', {name: 'Não Obrigatório'}).click();
  await botao(page, 'Todos os cursos').click();
  await botao(page, 'Manual do Aluno').click();
  // Takes the newest address handed to the links port. It is polled below, since the call may be
  // recorded a moment after the click.
  const ultimoLink = async () => (await readPort(page)).findLast(({port}) => port === 'links')?.args[0];
  await expect.poll(ultimoLink).toMatch(/\/ESTÁGIO NÃO-OBRIGATÓRIO - MANUAL DO ALUNO\.pdf$/);
  const manual = await page.request.get(String(await ultimoLink()));
  expect(manual.headers()['content-type']).toBe('application/pdf');

  await botao(page, 'Voltar').click();
  await expect(page.getByRole('tab', {name: 'Não Obrigatório', selected: true})).toBeVisible();
});
