/*
 * Walks through sign-in, settings and sign-out while the server leaves the usage log without an
 * answer. The single flow piles up unanswered events first and then checks that an ordinary
 * request still gets through.
 */
import type {Page} from '@playwright/test';

import {expect, test} from '../fixtures';

const abrirNoMenu = async (page: Page, name: string) => {
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name}).click();
};

test('a usage log that never answers holds up no sign-in, no screen and no sign-out', async ({
  page,
  server,
}) => {
  await server.control.fault('/log-acesso-api-controller/', {end: 'never', times: null});
  await page.goto('/');
  await page.getByRole('button', {name: 'Entrar', exact: true}).click();
  await page.locator('#RATextField').fill('1234567');
  await page.getByRole('button', {name: 'Próximo'}).click();
  await page.locator('#SenhaTextField').fill('norvel123');
  await page.locator('#EntrarButton').click();
  await expect(page.getByText('Andamento do curso')).toBeVisible();

  // Each opening of the form sends an event, and a browser has only six connections for one server.
  await abrirNoMenu(page, 'Configurações');
  // Seven openings exceed the six connections, so events that kept theirs open would block the
  // request counted below.
  for (let opening = 0; opening < 7; opening += 1) {
    await page.getByRole('button', {name: 'Alterar Senha'}).click();
    await expect(page).toHaveURL(/AtualizarSenhaScreen/);
    await page.getByRole('button', {name: 'Voltar'}).click();
    await expect(page).toHaveURL(/ConfiguracaoScreen/);
  }
  await page.getByRole('button', {name: 'Voltar'}).click();
  const perguntas = async () => (await server.control.received('getQtdUsuarios')).length;
  // Earlier visits to the settings may have been counted already, so the flow looks for one more
  // than before.
  const antes = await perguntas();
  await abrirNoMenu(page, 'Configurações');
  await expect.poll(perguntas, {timeout: 4000}).toBe(antes + 1);

  await abrirNoMenu(page, 'Sair');
  await expect(page.getByText('Olá, bem vindo(a) de volta, Camila!')).toBeVisible();
});
