import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Evento} from '../../local-server/main/account/usageLog';
import {expect, linksAbertos, readPort, test} from '../fixtures';

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
test.describe('a student with all libraries', () => {
  test.use({login: {username: '713456-6', password: 'norvel123'}});

  test('each library opens outside; the usage log learns no address that lets somebody in', async ({
    page,
    server,
  }) => {
    await page.goto('/');
    await botao(page, 'Biblioteca').click();
    await botao(page, 'Biblioteca Drovenalia').click();
    await expect
      .poll(() => linksAbertos(page))
      .toEqual(['/sistemas-ead/lyceump/aonline/solicitacao/index.php?username=713456-6']);
    await botao(page, 'Virtual Pearson').click();
    await expect.poll(async () => (await linksAbertos(page)).at(-1)).toBe('/parceiros/pearson/login');

    const minha = botao(page, /^Minha Biblioteca/);
    await server.control.fault('getMinhaBiblioteca', {
      status: 422,
      body: {errors: [{message: 'SEM_CADASTRO', pretty: 'Procure a secretaria do seu polo.'}]},
    });
    await minha.click();
    await expect(
      page.getByText('Não foi possível carregar o acesso à biblioteca. Procure a secretaria do seu polo.'),
    ).toBeVisible();
    await botao(page, 'Ok').click();

    await server.control.fault('getMinhaBiblioteca', {hold: true, status: 200, body: {}});
    await minha.click();
    await expect(minha.getByLabel('Carregando')).toBeVisible();
    await minha.click();
    await server.control.release();
    await expect(page.getByText('à biblioteca. Por favor, tente novamente.')).toBeVisible();
    await botao(page, 'Ok').click();
    await expect(minha.getByLabel('Carregando')).toHaveCount(0);
    expect(await server.control.received('getMinhaBiblioteca')).toHaveLength(2);

    await minha.click();
    await expect
      .poll(async () => (await linksAbertos(page)).at(-1))
      .toBe('/parceiros/minha-biblioteca/713456-6?chave=pessoal');
    await expect
      .poll(async () =>
        (await server.control.get<Evento[]>('', 'eventos'))
          .filter(({cdTela}) => cdTela === 'BibliotecaScreen')
          .map(({cdConteudo, dsRetorno}) => [cdConteudo, dsRetorno?.replace(/:\d+/, '')]),
      )
      .toEqual([
        [null, undefined],
        [
          ' ACESSO BIBLIOTECA DROVENALIA',
          'http://127.0.0.1/sistemas-ead/lyceump/aonline/solicitacao/index.php?username=713456-6',
        ],
        [' ACESSO VIRTUAL PEARSON', 'http://localhost'],
        [' ACESSO MINHA BIBLIOTECA', 'http://localhost'],
      ]);
  });

  test('whoever signs out while a library opens reads of no failure', async ({page, server}) => {
    await page.goto(screenAddress('BibliotecaScreen', undefined));
    await server.control.fault('getMinhaBiblioteca', {hold: true});
    await botao(page, /^Minha Biblioteca/).click();
    await expect.poll(() => server.control.received('getMinhaBiblioteca')).toHaveLength(1);
    await botao(page, 'Mais opções').click();
    await page.getByRole('menuitem', {name: 'Sair'}).click();
    await expect(page).toHaveURL(/LoginScreen/);
    // An error message would cover the button.
    await botao(page, 'Entrar').click();
    await expect(page.getByText('Digite seu CPF ou R.A.')).toBeVisible();
  });

  test('the shared login of the article search reaches its site and no log', async ({page, server}) => {
    const registrado: string[] = [];
    page.on('console', message => registrado.push(message.text()));
    await page.goto(screenAddress('LinksExternosListPresencialScreen', undefined));
    await expect(botao(page, 'Manual Programa MSDNAA')).toBeVisible();
    const aba = page.waitForEvent('popup');
    await botao(page, 'Pesquisa de Artigos/E-books').click();
    await expect((await aba).getByText('user: norvel')).toBeVisible();
    await botao(page, 'IEEE - Sensors Journal').click();
    await expect
      .poll(async () => (await linksAbertos(page)).at(-1))
      .toBe('/parceiros/ieee/xpl/RecentIssue.jsp?punumber=7361');

    const servicos = (await readPort(page)).filter(({port}) => port !== 'links');
    const eventos = await server.control.get('', 'eventos');
    expect(JSON.stringify([registrado, eventos, servicos])).not.toMatch(/artigos|local01234/);
  });
});

test.describe('a student without the permissions', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('sites that ask for a permission are left out; no library is one that can be asked for again', async ({
    page,
    server,
  }) => {
    await server.control.set('123456-7', 'permissoes', {});
    await page.goto(screenAddress('LinksExternosListPresencialScreen', undefined));
    await expect(botao(page, 'IEEE - Control Systems')).toBeVisible();
    await expect(page.getByText(/MSDNAA/)).toHaveCount(0);

    await page.goto(screenAddress('BibliotecaScreen', undefined));
    await expect(page.getByText('Não há bibliotecas disponíveis no momento')).toBeVisible();
    await server.control.change('123456-7', 'permissoes', {
      MENU_LATERAL_ALUNO_BIBLIOTECAS_MINHA_BIBLIOTECA: true,
    });
    await botao(page, 'Recarregar').click();
    await expect(botao(page, /^Minha Biblioteca/)).toBeVisible();
  });
});
