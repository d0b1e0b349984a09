import type {Page} from '@playwright/test';
import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name});
const chip = (page: Page, name: string) => page.getByRole('checkbox', {name});
const naoLidas = (page: Page) => chip(page, 'Exibir somente mensagens não lidas');
const SEM_MENSAGENS = 'Não há mensagens a serem exibidas no momento';

test('the student finds a conversation by its tab, by what is unread and by name', async ({page, server}) => {
  await page.goto('/');
  await botao(page, 'Mensagens').click();
  await expect(botao(page, /RENATA SOUZA LIMA.*\d\d:\d\d.*2/)).toBeVisible();
  await expect(botao(page, /MARCOS TEIXEIRA.*Ontem/)).toBeVisible();
  await expect(botao(page, /ALINE MOREIRA PRADO.*\d\d\/\d\d\/\d{4}/)).toBeVisible();

  await naoLidas(page).click();
  await expect(botao(page, /MARCOS TEIXEIRA/)).toHaveCount(0);
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await naoLidas(page).click();
  await expect(botao(page, /MARCOS TEIXEIRA/)).toBeVisible();

  const busca = page.getByLabel('Buscar por nome');
  await busca.pressSequentially('mar');
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await busca.pressSequentially('c');
  await expect(botao(page, /RENATA SOUZA LIMA/)).toHaveCount(0);
  await expect(botao(page, /MARCOS TEIXEIRA/)).toBeVisible();
  await busca.pressSequentially('xyz');
  await expect(page.getByText(SEM_MENSAGENS)).toBeVisible();
  await botao(page, 'Limpar filtros e tentar novamente').click();
  await expect(botao(page, /RENATA SOUZA LIMA/)).toBeVisible();
  await expect(busca).toHaveValue('');

  await server.control.fault('listarMensagens', {status: 500, times: null});
  await chip(page, 'Comunicados').click();
  await expect(page.getByText('Não foi possível carregar as mensagens.')).toBeVisible();
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await expect(botao(page, /COORDENAÇÃO DO CURSO/)).toBeVisible();
});

test.describe('on a small phone', () => {
  test.use({viewport: {width: 320, height: 640}});

  test('the list goes on as the student scrolls, past a page that failed', async ({page, server}) => {
    // The first answer is good. The list may ask for the next page at once.
    await server.control.fault('listarMensagens', {delay: 0});
    await server.control.fault('listarMensagens', {status: 500});
    await page.goto(enderecoDaTela('MensageriaListagemScreen'));
    await botao(page, /RENATA SOUZA LIMA/).hover();
    await page.mouse.wheel(0, 3000);
    await botao(page, 'Recarregar').click();
    await expect(async () => {
      await page.mouse.wheel(0, 3000);
      await expect(botao(page, /NATÁLIA REIS/)).toBeVisible({timeout: 500});
    }).toPass();
    const janelas = (await server.control.received('listarMensagens')).map(
      ({path}) => /pageOffset=(\d+)/.exec(path)?.[1],
    );
    expect(janelas).toEqual(['7', '14', '14', '21']);
  });
});
