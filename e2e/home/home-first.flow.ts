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

test('back in the app, home shows how things stand now, and its notices once a day; nothing begins anew', async ({
  page,
  context,
  server,
}) => {
  const ALUNO = '123456-7';
  const RELIDOS = [
    'getAndamentoDoCurso',
    'getCobrancasEmAberto',
    'getDisciplinasPendentes',
    'listarDisciplinas',
  ];
  const voltar = async () => {
    const antes = (await server.control.received()).length;
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
    await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
    return async () =>
      (await server.control.received())
        .slice(antes)
        .map(({endpoint}) => endpoint)
        .sort();
  };
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('Você já concluiu 17 de 40 disciplinas obrigatórias')).toBeVisible();
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
  await page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'}).click();
  const busca = page.getByLabel('Pesquisar');
  await busca.fill('a');

  const [, ...outras] = await server.control.get<object[]>(ALUNO, 'disciplinas');
  await server.control.set(ALUNO, 'disciplinas', outras);
  await server.control.set(ALUNO, 'disciplinasPendentes', []);
  await server.control.change(ALUNO, 'andamentoDoCurso', {
    disciplinas: {percent: 45, total: 40, cursadas: 18},
  });
  await server.control.set('', 'banners', [{dsImagemApp: 'amanha.png', dsLink: null}]);
  await expect.poll(await voltar()).toEqual(RELIDOS);
  await expect(busca).toHaveValue('a');
  await expect(page.getByText('Cálculo i')).toHaveCount(0);
  await expect(page.getByText('Banco de dados')).toBeVisible();
  await page.goBack();
  const hoje = [/^Matriculadas, 3 disciplinas/, /^Pendentes, 0 disciplinas/];
  for (const name of hoje) await expect(page.getByRole('button', {name})).toBeVisible();
  await expect(page.getByText('Você já concluiu 18 de 40 disciplinas obrigatórias')).toBeVisible();

  const amanha = page.locator('img[src*="amanha.png"]');
  await expect(amanha).toHaveCount(0);
  await page.clock.fastForward('24:00:00');
  await voltar();
  await expect(amanha).toHaveCount(1);

  let pedidos = 0;
  await context.route(/\/main\//, route => {
    pedidos++;
    return route.abort();
  });
  await page.clock.fastForward('24:00:00');
  await voltar();
  await expect.poll(() => pedidos).toBeGreaterThanOrEqual(RELIDOS.length + 1);
  for (const name of hoje) await expect(page.getByRole('button', {name})).toBeVisible();
  await expect(page.getByText('Você já concluiu 18 de 40 disciplinas obrigatórias')).toBeVisible();
  await expect(amanha).toHaveCount(1);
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
