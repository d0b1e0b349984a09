import type {Page} from '@playwright/test';

import {expect, phoneBack, readPort, tapTwice, test} from '../fixtures';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const openMenu = (page: Page) => button(page, 'Abrir menu').click();
const screenViews = async (page: Page) =>
  (await readPort(page)).filter(({operation}) => operation === 'screenView').map(({args}) => args);

async function openSettings(page: Page) {
  await button(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Configurações'}).click();
  await expect(button(page, 'Alterar Senha')).toBeVisible();
}

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('an entry is found in the menu, and "Início" leads back to the one home', async ({page}) => {
  await page.goto('/');
  await openMenu(page);
  const search = page.getByPlaceholder('Buscar itens...');
  await expect(button(page, 'Financeiro')).toBeVisible();
  for (const digitado of ['frequencia', 'Frequência ']) {
    await search.fill(digitado);
    await expect(page.getByText(`Buscando por: ${digitado.trim()}`)).toBeVisible();
    await expect(button(page, 'Financeiro')).toHaveCount(0);
    await expect(button(page, 'Frequência')).toBeVisible();
    await button(page, 'Limpar').click();
    await expect(button(page, 'Financeiro')).toBeVisible();
  }
  await search.fill('NOTAS');
  await expect(button(page, 'Financeiro')).toHaveCount(0);
  await button(page, 'Notas').click();
  await expect(search).toHaveCount(0);
  await expect(button(page, 'Voltar')).toBeVisible();

  await openMenu(page);
  await button(page, 'Início').click();
  await expect(button(page, 'Voltar')).toHaveCount(0);
  await expect(button(page, 'Dados pessoais')).toHaveCount(1);
  expect(await screenViews(page)).toEqual([
    ['HomeScreen', 'PREVIOUS: SplashScreen'],
    ['NotasScreen', 'PREVIOUS: HomeScreen'],
    ['HomeScreen', 'PREVIOUS: NotasScreen'],
  ]);
});

test('a silent list of service switches keeps neither the shortcuts nor the menu closed', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expect(button(page, 'Biblioteca')).toBeVisible();
  await server.control.fault('getControleServicoByPlataforma', {end: 'never', times: null});
  await page.reload();
  await expect(button(page, 'Biblioteca')).toBeVisible();
  for (const vez of ['opened', 'opened again']) {
    await openMenu(page);
    await expect(button(page, 'Frequência'), vez).toBeVisible();
    await page.goBack();
    await expect(button(page, 'Frequência')).toHaveCount(0);
  }
});

test.describe('a change of course', () => {
  test.use({login: {username: '463456-7', password: 'norvel123'}});

  test('opens nothing by the service switches of the account before', async ({page, server}) => {
    await server.control.change('473456-1', 'servicosDaConta', {ESPACO_CALOURO_APP: false});
    await page.addInitScript(() => {
      const observer = new MutationObserver(() => {
        if (!/espaço calouro/i.test(document.body?.textContent)) return;
        observer.disconnect();
        document.title = 'ligado';
      });
      observer.observe(document, {childList: true, subtree: true, characterData: true});
    });
    await page.goto('/');
    await openSettings(page);
    await server.control.fault('getControleServicoByPlataforma', {hold: true, times: null});
    await button(page, 'Trocar curso').click();
    await page.getByRole('button', {name: /Ciências Contábeis/}).click();
    await expect(page).toHaveURL(/HomeScreen$/);
    await expect
      .poll(async () => (await server.control.received('/permissao/autorizacao')).map(({status}) => status))
      .toEqual([200, 200]);
    await expect(page.getByText(/^Você já concluiu/)).toBeVisible();
    await server.control.release();
    await openMenu(page);
    await expect(button(page, 'Frequência')).toBeVisible();
    await expect(page).not.toHaveTitle('ligado');
  });
});

test('bell and messages open their screens at a tap; two taps on the chevron leave one screen', async ({
  page,
}) => {
  await page.goto('/');
  await openSettings(page);
  for (const [name, route] of [
    ['Notificações', /NotificacaoScreen$/],
    ['Mensagens', /MensageriaListagemScreen$/],
  ] as const) {
    await button(page, name).tap();
    await expect(page).toHaveURL(route);
    await tapTwice(button(page, 'Voltar'));
    await expect(button(page, 'Alterar Senha')).toBeVisible();
    await expect(page).toHaveURL(/ConfiguracaoScreen$/);
  }
});

const ways: ((page: Page) => Promise<unknown>)[] = [
  page => button(page, 'Voltar').click(),
  page => phoneBack(page),
  page => page.goBack(),
];
test("the app bar, the phone's and the browser's back button lead back to home", async ({page}) => {
  await page.goto('/');
  for (const back of ways) {
    await openSettings(page);
    await expect(page).toHaveURL(/\/ConfiguracaoScreen$/);
    await back(page);
    await expect(button(page, 'Alterar Senha')).toHaveCount(0);
    await expect(button(page, 'Dados pessoais')).toBeVisible();
    await expect(page).toHaveURL(/\/HomeScreen$/);
  }
});

test('going back closes the open menu first; a reload begins at the splash', async ({page}) => {
  await page.goto('/');
  await openSettings(page);
  await openMenu(page);
  await page.goBack();
  await expect(button(page, 'Abrir menu')).toBeVisible();
  await expect(page).toHaveURL(/\/ConfiguracaoScreen$/);

  await page.reload();
  await expect(button(page, 'Dados pessoais')).toBeVisible();
  expect(await screenViews(page)).toEqual([['HomeScreen', 'PREVIOUS: SplashScreen']]);
});

test('success is shown only for an R.A. that was copied', async ({page, context}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/');
  await openMenu(page);
  const success = page.getByText('R.A. copiado para área de transferência!');
  await page.evaluate(() => {
    globalThis.norvelPort!.values!.clipboard = false;
  });
  await button(page, 'Copiar R.A.').click();
  await page.waitForTimeout(1500);
  await expect(success).toHaveCount(0);

  await page.evaluate(() => {
    globalThis.norvelPort!.values!.clipboard = true;
  });
  await button(page, 'Copiar R.A.').click();
  await expect(success).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('123456-7');
  await button(page, 'Ok').click();
  await expect(success).toHaveCount(0);
  await expect(page.getByPlaceholder('Buscar itens...')).toBeVisible();
});

test('the whole app follows the chosen appearance, at the next start too', async ({page}) => {
  await page.addInitScript(() => {
    globalThis.norvelEnvironment = 'development';
  });
  await page.goto('/');
  await openSettings(page);
  const lightGrounds = () =>
    page
      .locator('#root div')
      .evaluateAll(
        all =>
          all.filter(one =>
            ['rgb(248, 249, 250)', 'rgb(255, 255, 255)'].includes(getComputedStyle(one).backgroundColor),
          ).length,
      );
  expect(await lightGrounds()).toBeGreaterThan(0);
  await button(page, 'Aparência').click();
  await page.getByRole('radio', {name: 'Modo Escuro'}).click();
  await expect.poll(lightGrounds).toBe(0);

  await page.reload();
  await openSettings(page);
  expect(await lightGrounds()).toBe(0);
});

test('the privacy notice leads out of the app only after a question', async ({page}) => {
  await page.goto('/');
  await button(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Política de privacidade'}).click();
  const link = page.getByRole('link', {name: 'link externo'});
  const opened = async () =>
    (await readPort(page)).filter(({port, operation}) => port === 'links' && operation === 'open').length;
  await link.click();
  await expect(page.getByText('Você será redirecionado para um ambiente externo')).toBeVisible();
  await button(page, 'Cancelar').click();
  expect(await opened()).toBe(0);
  await link.click();
  const tab = page.waitForEvent('popup');
  await button(page, 'OK').click();
  await expect(await tab).toHaveURL(/privacidade$/);
  await button(page, 'Fechar').click();
  await expect(link).toHaveCount(0);
});

test('"Sair" runs once', async ({page, server}) => {
  await page.goto('/');
  await button(page, 'Mais opções').click();
  const events = async () =>
    (await server.control.received('POST /evento/')).filter(({body}) =>
      JSON.stringify(body).includes('LOGOUT'),
    );
  await server.control.fault('POST /evento/', {hold: true, times: null});
  // "Saindo..." shows only briefly, so the page looks for it at every frame.
  const saindo = page.waitForFunction(() =>
    document.querySelector('[role=menuitem][aria-disabled=true]')?.textContent.includes('Saindo...'),
  );
  await Promise.all([saindo, tapTwice(page.getByRole('menuitem', {name: 'Sair'}))]);
  await server.control.release();
  await expect(page).toHaveURL(/\/LoginScreen$/);
  await expect(button(page, 'Abrir menu')).toHaveCount(0);
  expect(await events()).toHaveLength(1);
  expect(await page.evaluate(() => localStorage.getItem('token'))).toBe('');
});

test.describe('with a mandatory rule', () => {
  test.use({login: {username: '543456-0', password: 'norvel123'}});

  test('the screen opened from the rule leads nowhere but back', async ({page}) => {
    await page.goto('/');
    await page.getByText('Ok, vamos lá!').click();
    await expect(page).toHaveURL(/\/AtualizarDadosScreen$/);
    await expect(button(page, 'Voltar')).toBeVisible();
    for (const name of ['Notificações', 'Mensagens', 'Mais opções', 'Abrir menu'])
      await expect(button(page, name)).toHaveCount(0);
  });
});
