import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {eventosDe, expect, outlastHold, readPort, tapTwice, test} from '../fixtures';

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const pedidos = async (page: Page, port: string) =>
  (await readPort(page))
    .filter(call => call.port === port && call.operation !== 'canOpen')
    .map(({args}) => String(args[0]).replace(/^https?:\/\/[^/]+/, ''));
const abrir = (page: Page) => page.goto(screenAddress('PalvincoNovoScreen', undefined));

const INDISPONIVEL = 'Produto indisponível no momento.';

test.describe('a student who isn’t registered at the platform', () => {
  test.use({login: {username: '473456-1', password: 'norvel123'}});

  test('two presses are one sign-up, and the link that was wanted follows it', async ({
    page,
    server,
    context,
  }) => {
    await context.grantPermissions(['clipboard-write']);
    await server.control.fault('checkConfAfiliadoQm', {hold: true});
    await page.goto('/');
    await botao(page, /^Palvinco - Afiliado,/).click();
    await expect(page.getByText('Verificando seu status no programa...')).toBeVisible();
    await expect(botao(page, 'LINK DE INDICAÇÃO')).toBeDisabled();
    await server.control.release();
    await botao(page, 'LINK DE INDICAÇÃO').click();

    await expect(page.getByText('Cadastro na Plataforma')).toBeVisible();
    await expect(botao(page, 'Cadastrar')).toBeDisabled();
    const aceite = page.getByRole('checkbox');
    await page.getByRole('link', {name: 'Termos de Uso e Política de Privacidade'}).click();
    await expect.poll(() => pedidos(page, 'links')).toEqual(['/site/politica-de-privacidade']);
    await expect(aceite).not.toBeChecked();
    await page.getByText('Li e estou de acordo com os').click({position: {x: 5, y: 5}});
    await expect(aceite).toBeChecked();

    await server.control.change('473456-1', 'afiliado', {recusa: 'CPF já cadastrado por outro parceiro.'});
    await botao(page, 'Cadastrar').click();
    await expect(page.getByText('CPF já cadastrado por outro parceiro.')).toBeVisible();
    await expect(aceite).toBeChecked();

    await server.control.change('473456-1', 'afiliado', {recusa: ''});
    await tapTwice(botao(page, 'Cadastrar'));
    await expect(page.getByText('Cadastro na Plataforma')).toHaveCount(0);
    await expect(page.getByText('Link de Afiliado', {exact: true})).toBeVisible();
    await botao(page, 'Copiar link').click();
    await expect(page.getByText('Link copiado para a área de transferência.')).toBeVisible();
    expect(await pedidos(page, 'clipboard')).toEqual(['/parceiros/quenmira/indicacao/473456-1']);
    await botao(page, 'Fechar').click();
    expect(await server.control.get('473456-1', 'afiliado')).toMatchObject({cadastros: 1});

    await botao(page, 'ACESSAR PLATAFORMA').click();
    await expect
      .poll(async () => (await pedidos(page, 'links')).at(-1))
      .toBe('/parceiros/quenmira/plataforma?acesso=473456-1');
    await expect
      .poll(() => eventosDe(server, 'PalvincoNovoScreen'))
      .toEqual(['ACESSO A TELA', 'CLICOU | BOTÃO LINK DE INDICAÇÃO', 'CLICOU | BOTÃO ACESSAR PLATAFORMA']);
    expect(JSON.stringify(await server.control.get('', 'eventos'))).not.toContain('quenmira');
  });

  test('a closed sheet starts no second sign-up and opens nothing; one whose answer got lost is looked up', async ({
    page,
    server,
  }) => {
    await page.clock.install();
    // Counted in the page, because the browser itself repeats a lost request.
    const cadastros: string[] = [];
    page.on('request', request => {
      if (request.url().endsWith('/afiliado-qm/create-user')) cadastros.push(request.method());
    });
    await abrir(page);
    await botao(page, 'ACESSAR PLATAFORMA').click();
    await page.getByRole('checkbox').click();
    await server.control.fault('createUserAfiliadoQm', {hold: true, end: 'lost', times: null});
    await botao(page, 'Cadastrar').click();
    await expect(botao(page, 'Cadastrar')).toBeDisabled();
    await outlastHold(page);
    await page.goBack();
    await expect(page.getByText('Cadastro na Plataforma')).toHaveCount(0);

    await server.control.fault('loginUserAfiliadoQm', {end: 'cut', times: null});
    await server.control.release();
    await expect(page.getByText(/^Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
    await server.control.clearFaults();
    await botao(page, 'Recarregar').click();
    await expect(page.getByText('Seu cadastro foi concluído.')).toBeVisible();
    await botao(page, 'OK').click();
    expect(await pedidos(page, 'links')).toEqual([]);
    expect(cadastros).toEqual(['POST']);
    await botao(page, 'ACESSAR PLATAFORMA').click();
    await expect
      .poll(() => pedidos(page, 'links'))
      .toEqual(['/parceiros/quenmira/plataforma?acesso=473456-1']);
  });

  test('whoever is registered already gets the link, though the platform failed at first and then refused', async ({
    page,
    server,
  }) => {
    const {control} = server;
    await control.change('473456-1', 'afiliado', {cadastros: 1, recusa: 'Usuário já cadastrado.'});
    await control.fault('loginUserAfiliadoQm', {status: 500});
    await abrir(page);
    await botao(page, 'LINK DE INDICAÇÃO').click();
    await page.getByRole('checkbox').click();
    await botao(page, 'Cadastrar').click();
    await expect(page.getByText('Link de Afiliado', {exact: true})).toBeVisible();
  });

  test('after a server error the next press signs up, and what has no address can’t be opened', async ({
    page,
    server,
  }) => {
    const {control} = server;
    await abrir(page);
    await botao(page, 'LINK DE INDICAÇÃO').click();
    await page.getByRole('checkbox').click();
    await control.fault('createUserAfiliadoQm', {status: 500});
    await control.fault('loginUserAfiliadoQm', {status: 500, times: null});
    await botao(page, 'Cadastrar').click();
    await expect(page.getByText(/^Não foi possível concluir o cadastro/)).toBeVisible();
    const semPlataforma = {success: true, checkout: `${server.url}/indicacao`, auth: ''};
    await control.fault('createUserAfiliadoQm', {status: 200, body: semPlataforma});
    await botao(page, 'Cadastrar').click();
    await botao(page, 'Fechar').click();
    await expect(botao(page, 'ACESSAR PLATAFORMA')).toBeDisabled();
    await expect(botao(page, 'LINK DE INDICAÇÃO')).toBeEnabled();
    await expect(page.getByText(INDISPONIVEL)).toHaveCount(0);
  });

  test('a sign-up whose answer says nothing is looked up', async ({page, server}) => {
    await abrir(page);
    await botao(page, 'ACESSAR PLATAFORMA').click();
    await page.getByRole('checkbox').click();
    await server.control.change('473456-1', 'afiliado', {cadastros: 1});
    await server.control.fault('createUserAfiliadoQm', {status: 200, body: {}});
    await botao(page, 'Cadastrar').click();
    await expect
      .poll(() => pedidos(page, 'links'))
      .toEqual(['/parceiros/quenmira/plataforma?acesso=473456-1']);
  });
});

test.describe('a student without offers', () => {
  test.use({login: {username: '723456-0', password: 'norvel123'}});

  test('the rules take the place of the steps when they are switched on; nothing can be pressed', async ({
    page,
    server,
  }) => {
    await server.control.change('', 'servicos', {PALVINCO_NOVO_EXIBIR_REGRAS: true});
    await page.goto('/');
    await botao(page, /^Palvinco - Afiliado,/).click();
    await page.getByRole('link', {name: 'clicando aqui.'}).click();
    await expect.poll(() => pedidos(page, 'links')).toEqual(['/static/palvinco/regras.pdf']);
    await expect(page.getByText('Passo a passo')).toHaveCount(0);
    await expect(page.getByText(INDISPONIVEL)).toBeVisible();
    await expect(botao(page, 'LINK DE INDICAÇÃO')).toBeDisabled();
    await expect(botao(page, 'ACESSAR PLATAFORMA')).toBeDisabled();
    expect(await server.control.received('loginUserAfiliadoQm')).toEqual([]);
  });
});
