/*
 * Changes a password, both when the app forces it at sign-in and when the student asks for it in
 * the settings. The app waits between the press and the request, so open and abrirTroca install a
 * controlled clock before the page loads, and skipTo moves it on until a message or an address
 * appears. Failures of the change and of the token request, alone or combined, act out refused,
 * lost and late answers. The tests then compare the screen with the password the server holds and
 * with the requests it got.
 */
import type {Page} from '@playwright/test';

import type {Evento} from '../../local-server/main/account/usageLog';
import {expect, test} from '../fixtures';

const ATUAL = 'norvel123';
const NOVA = 'Segredo2026';
/**
 * The server keeps passwords by CPF, so this is the key for the student who signs in below by R.A.
 */
const CPF = '76842684650';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true});

test.use({login: {username: '623456-6', password: ATUAL}});

async function open(page: Page) {
  await page.clock.install();
  await page.goto('/');
  await expect(page.getByText('Atualizar senha')).toBeVisible();
}

/**
 * Moves the clock on by one second a round and then allows 300 ms of real time for the page to
 * react. A string is looked for as text on the page, a RegExp in the address.
 */
const skipTo = (page: Page, end: string | RegExp) =>
  expect(async () => {
    await page.clock.fastForward(1000);
    if (typeof end === 'string') await expect(page.getByText(end)).toBeVisible({timeout: 300});
    else await expect(page).toHaveURL(end, {timeout: 300});
    // With longer intervals a message could come and go unseen.
  }).toPass({intervals: [100]});

async function preencher(page: Page, senhaAtual = ATUAL) {
  await field(page, 'Senha atual').fill(senhaAtual);
  await field(page, 'Nova senha').fill(NOVA);
  await field(page, 'Repita a nova senha').fill(NOVA);
  // The code is read from the page at the moment of filling, so it is the one shown just then.
  const codigo = await page.getByTestId('captcha').textContent();
  await field(page, 'Código de verificação').fill(codigo ?? '');
}

test('a forced change: what is wrong is told, and the new password signs in from then on', async ({
  page,
  server,
}) => {
  // Hides the global console within this test, so console.join() at the end joins these messages.
  const console: string[] = [];
  page.on('console', message => console.push(message.text()));
  await open(page);
  await expect(button(page, 'Voltar')).toHaveCount(0);

  await button(page, 'Atualizar').click();
  await expect(page.getByText('Digite o código verificador conforme a imagem')).toBeVisible();
  await preencher(page, 'errada');
  // Replaces the right code that preencher has just entered. The form stops at the code without
  // asking the server, so the wrong current password isn't noticed yet.
  await field(page, 'Código de verificação').fill('outro');
  await button(page, 'Atualizar').click();
  await expect(page.getByText('Código não confere')).toBeVisible();
  expect(await server.control.received('postAlterarSenhaFlag')).toEqual([]);

  await preencher(page, 'errada');
  await button(page, 'Atualizar').click();
  await expect(button(page, 'Atualizando...')).toBeDisabled();
  await skipTo(page, 'Senha atual inválida');
  await expect(page.getByText('Houve um problema.')).toBeVisible();

  // Only the current password is entered again; the new one and the code stay filled in after the
  // failed try.
  await field(page, 'Senha atual').fill(ATUAL);
  await button(page, 'Atualizar').click();
  await skipTo(page, /HomeScreen/);
  expect(await server.control.get('', 'senhas')).toMatchObject({[CPF]: NOVA});

  await page.goto('/');
  await expect(page).toHaveURL(/HomeScreen/);
  const tokens = await server.control.received('POST /token/create');
  // The last two token requests are the sign-in after the change and the one of the restart. Both
  // must use the new password.
  expect(tokens.slice(-2).map(({body, status}) => [JSON.parse(body).password, status])).toEqual([
    [NOVA, 200],
    [NOVA, 200],
  ]);

  const eventos = await server.control.get<Evento[]>('', 'eventos');
  const daTela = eventos.filter(({cdTela}) => cdTela === 'AtualizarSenhaScreen');
  // The four clicks are the missing code, the wrong code, the wrong current password and the
  // accepted change. Only the password refused by the server adds an ERRO; what the form stops
  // itself leaves just the click.
  expect(daTela.map(({idTipoEvento}) => idTipoEvento.dsTipoEvento)).toEqual([
    'ACESSO A TELA',
    'CLICOU',
    'CLICOU',
    'CLICOU',
    'ERRO',
    'CLICOU',
  ]);
  const guardado = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}));
  for (const senha of [ATUAL, NOVA]) {
    expect(JSON.stringify(eventos) + guardado + console.join()).not.toContain(senha);
  }
});

test('signing out while it waits changes nothing, and the login screen stays', async ({page, server}) => {
  await open(page);
  await preencher(page);
  await button(page, 'Atualizar').click();
  await button(page, 'Sair').click();
  await expect(page).toHaveURL(/LoginScreen/);
  // Ten seconds go well beyond the wait before the request, for which 3 seconds are enough in
  // other tests. A timer that outlived the sign-out would have fired by now.
  await page.clock.fastForward(10000);
  await expect(page).toHaveURL(/LoginScreen/);
  expect(await server.control.received('postAlterarSenhaFlag')).toEqual([]);
  expect(await server.control.get('', 'senhas')).toMatchObject({[CPF]: ATUAL});
});

test('a password accepted after the student has signed out is the one that the login fills in', async ({
  page,
  server,
}) => {
  await open(page);
  await preencher(page);
  // The request is on its way but unanswered when the student signs out. The server accepts it
  // after release, and the app still has to store the new password, or the login would fill in one
  // that no longer works.
  await server.control.fault('postAlterarSenhaFlag', {hold: true});
  await button(page, 'Atualizar').click();
  await page.clock.fastForward(3000);
  await expect.poll(() => server.control.received('postAlterarSenhaFlag')).toHaveLength(1);
  await button(page, 'Sair').click();
  await expect(page).toHaveURL(/LoginScreen/);
  await server.control.release();
  await expect.poll(() => server.control.get('', 'senhas')).toMatchObject({[CPF]: NOVA});

  await button(page, 'Entrar').click();
  await field(page, 'CPF ou R.A.').fill('6234566');
  await button(page, 'Próximo').click();
  await expect(field(page, 'Senha')).toHaveValue(NOVA);
});

test('after an accepted change with a failed sign-in, the next try only signs in', async ({page, server}) => {
  await open(page);
  await preencher(page);
  await server.control.fault('POST /token/create', {status: 500, body: {message: 'Volte mais tarde.'}});
  await button(page, 'Atualizar').click();
  await skipTo(page, 'Volte mais tarde.');

  await button(page, 'Atualizar').click();
  await expect(page).toHaveURL(/HomeScreen/);
  // Two presses, but one change. By the second press the server already has the new password, so
  // sending the change again would give it an outdated current password.
  expect(await server.control.received('postAlterarSenhaFlag')).toHaveLength(1);
});

test('a new password that the token service learns late is a change all the same, for the next start too', async ({
  page,
  server,
}) => {
  await open(page);
  await preencher(page);
  const recusa = {status: 401, body: {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}};
  // One refusal is set, so a repeated sign-in succeeds. The app must not take the first 401 as
  // proof that the change failed.
  await server.control.fault('POST /token/create', recusa);
  await button(page, 'Atualizar').click();
  await skipTo(page, /HomeScreen/);
  await expect(page.getByText('Andamento do curso')).toBeVisible();
  await page.goto('/');
  await expect(page).toHaveURL(/HomeScreen/);
});

test('a change whose answer got lost is found out, also where the token service learns of it late', async ({
  page,
  server,
}) => {
  await open(page);
  await preencher(page);
  // With 'lost' the change takes effect but its answer doesn't arrive. Signing in with the new
  // password is how the app can find out, and here even the first of those tries is refused.
  await server.control.fault('postAlterarSenhaFlag', {end: 'lost'});
  const recusa = {status: 401, body: {errorCode: 'USER_OR_PASSWORD_NOT_FOUND'}};
  await server.control.fault('POST /token/create', recusa);
  await button(page, 'Atualizar').click();
  await skipTo(page, /HomeScreen/);
});

test('a change that never arrived is told as a failure, and the old password stays', async ({
  page,
  server,
}) => {
  await open(page);
  await preencher(page);
  // With 'cut' the change doesn't reach the server, and times null makes that hold for repeated
  // tries as well.
  await server.control.fault('postAlterarSenhaFlag', {end: 'cut', times: null});
  // An answer without a token doesn't prove that the new password is accepted.
  await server.control.fault('POST /token/create', {status: 200, body: {}, times: null});
  await button(page, 'Atualizar').click();
  await skipTo(page, 'Ocorreu um erro, por favor, tente novamente');
  // The token service has to answer again before the restart. Arriving at the forced change once
  // more shows that the app still signs in with the old password.
  await server.control.clearFaults();
  await page.goto('/');
  await expect(page.getByText('Atualizar senha')).toBeVisible();
});

test('a refused change is told without a further wait', async ({page, server}) => {
  await open(page);
  await preencher(page);
  await server.control.fault('postAlterarSenhaFlag', {status: 400});
  const antes = (await server.control.received('POST /token/create')).length;
  await button(page, 'Atualizar').click();
  await skipTo(page, 'Ocorreu um erro, por favor, tente novamente');
  // One more token request is allowed after the refusal. Repeating it, as after a late or lost
  // answer, would only keep the student waiting.
  expect(await server.control.received('POST /token/create')).toHaveLength(antes + 1);
});

test.describe('from the settings', () => {
  test.use({login: {username: '123456-7', password: ATUAL}});

  const abrirTroca = async (page: Page) => {
    await page.clock.install();
    await page.goto('/');
    await expect(page).toHaveURL(/HomeScreen/);
    await button(page, 'Mais opções').click();
    await page.getByRole('menuitem', {name: 'Configurações'}).click();
    await page.getByText('Alterar Senha').click();
    await preencher(page);
  };

  test('the old password that is refused while the new one is on its way costs nothing', async ({
    page,
    server,
  }) => {
    await abrirTroca(page);
    let responder = () => {};
    // The function given to the Promise runs at once, so responder already holds resolve before
    // the route can be used.
    const respondida = new Promise<void>(resolve => (responder = resolve));
    await page.route(/\/atualizar_senha$/, async route => {
      // The request goes through to the server, which changes the password, while the page gets
      // the answer only once responder is called.
      const response = await route.fetch();
      await respondida;
      await route.fulfill({response});
    });
    // The held event is let go after the tokens have expired. The app then signs in again with the
    // old password while the new one is already valid, which gives the 401 awaited below.
    await server.control.fault('/api/evento/', {hold: true});
    await button(page, 'Atualizar').click();
    await page.clock.fastForward(3000);
    await expect.poll(() => server.control.get('', 'senhas')).toMatchObject({'52998224725': NOVA});
    // The order matters: the tokens expire once the server has the new password and before the
    // event is released, or the old password wouldn't be refused.
    await server.control.expireTokens();
    await server.control.expireRefreshTokens();
    const tokens = async () =>
      (await server.control.received('POST /token/create')).map(({status}) => status);
    await server.control.release();
    await expect.poll(tokens).toContain(401);

    responder();
    await skipTo(page, /HomeScreen/);
    // The refusal must not end the session: no request to sign in again appears, and the grades
    // still load.
    await expect(page.getByText('Entre novamente')).toHaveCount(0);
    await button(page, 'Notas').click();
    await expect(page.getByText(/CÁLCULO/i).first()).toBeVisible();
  });

  test('a voluntary change leads back home', async ({page}) => {
    await abrirTroca(page);
    // A voluntary change offers no Sair, whereas the forced one has it and lacks Voltar.
    await expect(button(page, 'Sair')).toHaveCount(0);
    await button(page, 'Atualizar').click();
    await skipTo(page, /HomeScreen/);
  });
});
