/*
 * Opens screens by their address and checks what stands there while they load, when they fail and
 * after going back. The signed-in tests hold or break single screens, while the later ones start
 * without a login and look at access and at the history. Going back is tried with the app's
 * button, the phone's button and the browser, because they have to agree on what one step is.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, phoneBack, tapTwice, test} from '../fixtures';

/**
 * With a pattern as the name, Playwright ignores exact, so a part of the name is enough.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const heading = (page: Page, name: string) => page.getByRole('heading', {name, exact: true});

test.describe('signed in', () => {
  // The allowed error belongs to the screen that a test below opens with empty parameters to make
  // it fail.
  test.use({login: {username: '123456-7', password: 'norvel123'}, allowedErrors: [/RegrasAcessoScreen/]});

  // Each row holds a screen, the request it waits for and its title; as const keeps the names as
  // literal types.
  for (const [tela, pedido, titulo] of [
    ['PresencaScreen', 'getDisciplinasMatriculadas', 'Presença'],
    ['DiplomaDigitalScreen', 'getStatusConclusao', 'Diploma Digital'],
    ['CartaviaScreen', 'buscarGrupo', 'Cartavia'],
    ['AtualizarDadosScreen', 'getListaEnsinoMedio', 'Atualize ou confirme seus dados'],
    ['AcordoOnlineWrapperScreen', 'dadosCobrancaAluno', 'Acordo Online'],
  ] as const)
    test(`${titulo}: the title stands while the screen loads`, async ({page, server}) => {
      // Held before the page opens, or the answer could arrive before the title is looked at.
      await server.control.fault(pedido, {hold: true});
      await page.goto(screenAddress(tela));
      await expect(heading(page, titulo)).toBeVisible();
      // The first look may come before the request is sent. Once the server has received it, the
      // second look surely falls into the wait.
      await expect.poll(() => server.control.received(pedido)).not.toEqual([]);
      await expect(heading(page, titulo)).toBeVisible();
    });

  test('a screen opens by its address; without parameters that leads home', async ({page}) => {
    await page.goto(screenAddress('ConfiguracaoScreen', {flConsultarUsuariosParaBotaoSair: false}));
    await expect(button(page, 'Alterar Senha')).toBeVisible();
    // A reload starts the app afresh from the address, so nothing in memory can bring the screen
    // back.
    await page.reload();
    await expect(button(page, 'Dados pessoais')).toBeVisible();
    await expect(page).toHaveURL(/HomeScreen$/);
  });

  test('a screen that fails leaves the way back', async ({page}) => {
    await page.goto('/RegrasAcessoScreen?params={}');
    await expect(page.getByText('Ocorreu um erro ao exibir este conteúdo.')).toBeVisible();
    await button(page, 'Recarregar').click();
    // The way back must still be there after another try at showing the screen.
    await button(page, 'Voltar').click();
    await expect(button(page, 'Dados pessoais')).toBeVisible();
  });

  test('another subject opens on a page of its own', async ({page}) => {
    const disciplina = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};
    await page.goto(screenAddress('DisciplinaScreen', {disciplina}));
    await expect(page.getByText(/CÁLCULO I/)).toBeVisible();
    await button(page, 'Abrir menu').click();
    await button(page, 'Disciplinas').click();
    await button(page, 'Matriculadas, 4 disciplinas').click();
    await button(page, /Banco de dados/).click();
    // The pattern heeds case, so the entry "Banco de dados" in the list can't pass for the opened
    // subject.
    await expect(page.getByText(/BANCO DE DADOS/)).toBeVisible();

    await button(page, 'Voltar').click();
    await expect(page.getByText('Minhas disciplinas')).toBeVisible();
    await button(page, 'Voltar').click();
    // If the second subject had replaced the first, this step back would not find it.
    await expect(page.getByText(/CÁLCULO I/)).toBeVisible();
  });
});

test("an applicant's screen opens without a sign-in, any other waits for it", async ({page}) => {
  await page.goto(screenAddress('NotasScreen'));
  await expect(page).toHaveURL(/LoginScreen$/);
  await page.goto(screenAddress('CaptacaoInscricaoWrapperScreen'));
  // The pattern leaves room for the app to move on to another screen of the same group.
  await expect(page).toHaveURL(/Captacao\w+$/);
});

test('every way back leaves one page of a flow, not the whole flow', async ({page}) => {
  await page.goto('/gallery?page=navigation');
  await button(page, 'Acordo').click();
  // The double tap must count as one step: a second step back would skip "Dívidas".
  for (const back of [() => tapTwice(button(page, 'Voltar')), () => phoneBack(page), () => page.goBack()]) {
    await button(page, 'Negociar').click();
    await expect(heading(page, 'Proposta')).toBeVisible();
    await back();
    await expect(heading(page, 'Dívidas')).toBeVisible();
  }
  // A single step reaches the start, so the three rounds have left no extra entries in the
  // history.
  await page.goBack();
  await expect(heading(page, 'Início')).toBeVisible();
});
