import type {Page} from '@playwright/test';

import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const titulos = (page: Page) => page.getByRole('heading').evaluateAll(all => all.map(one => one.textContent));

test('a first opening shows five blocks and sends each request once', async ({page, server}) => {
  await server.control.fault('getBibliotecaValidarUsuarioAtivo', {delay: 800});
  await server.control.fault('/auth-server/oauth/token', {delay: 1500});
  await page.goto('/');
  await expect(page.getByRole('button', {name: 'Financeiro, cobranças em aberto: 3'})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Biblioteca'})).toBeVisible();
  await expect(page.getByRole('button', {name: 'Aviso da universidade'}).first()).toBeVisible();
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
  expect(await titulos(page)).toEqual(['Acesso rápido', 'Disciplinas', 'Andamento do curso']);
  await expect(page.getByText('Meus Compromissos')).toBeVisible();

  await expect.poll(() => server.control.received('/push-notification-api/player')).toHaveLength(1);
  const [player] = await server.control.received('/push-notification-api/player');
  const dono = {cdUsuario: '123456-7', tpPlataforma: 'MOBILE_ANDROID', dhUpdate: null};
  expect(JSON.parse(player.body)).toMatchObject(dono);

  const recebidos = await server.control.received();
  const abertura = recebidos.slice(recebidos.findIndex(({path}) => path.includes('/controle-servico/')));
  const pedidos = abertura.filter(({verb}) => verb === 'GET').map(({path}) => path);
  expect(pedidos.filter((pedido, indice) => pedidos.indexOf(pedido) !== indice)).toEqual([]);
});

test('without a network the home screen still stands', async ({page, context, server}) => {
  await page.goto('/');
  await expect(page.getByRole('button', {name: 'Biblioteca'})).toBeVisible();
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Internet Patrocinada'}).click();
  await expect(page.getByRole('button', {name: 'Reportar erro'})).toBeVisible();
  const antes = (await server.control.received()).length;
  let pedidos = 0;
  await context.route(/\/(main|ms|kestraboni)\//, route => {
    pedidos++;
    return route.abort();
  });
  await page.getByRole('button', {name: 'Voltar'}).last().click();

  await expect(page.getByRole('button', {name: 'Financeiro', exact: true})).toBeVisible();
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
  expect(await titulos(page)).toEqual(['Acesso rápido', 'Disciplinas', 'Andamento do curso']);
  await page.getByRole('button', {name: 'Serviços'}).click();
  await expect(page).toHaveURL(/ServicosScreen/);
  expect(pedidos).toBeLessThan(30);
  expect(await server.control.received()).toHaveLength(antes);
});
