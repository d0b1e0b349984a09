/*
 * Follows a login through its life: the typed sign-in, the automatic one at a later start, the
 * choice of a course, refusals, slow answers and the sign-out. The tests act through the page,
 * bend single answers with server.control.fault, and compare the screen with what the server
 * received, with its sessions and events, and with the calls made to the phone's ports. A repeated
 * page.goto('/') stands for closing and reopening the app, with its storage kept. The hooks
 * collect the console output of a test and look for the password once it has ended.
 */
import type {Page} from '@playwright/test';

import type {Evento, Sessao} from '../../local-server/main/account/usageLog';
import type {LocalServer} from '../../local-server/start';
import {expect, phoneBack, readPort, test} from '../fixtures';

const SENHA = 'norvel123';
const SEM_SERVICO = 'Falha ao realizar o login, verifique sua conexão com a internet.';
const PARTIDA = 'Bem-vindo(a) ao seu ambiente virtual de aprendizagem';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const campoRA = (page: Page) => page.locator('#RATextField');
const campoSenha = (page: Page) => page.locator('#SenhaTextField');
/**
 * Returns the promise of the assertion, so the caller must await it, or a failed sign-in goes
 * unnoticed.
 */
const inicio = (page: Page) => expect(page).toHaveURL(/\/HomeScreen$/);

async function abrirFolha(page: Page) {
  await button(page, 'Entrar').click();
  await expect(page.getByText('Digite seu CPF ou R.A.')).toBeVisible();
}

async function fecharFolha(page: Page) {
  // Playwright aims at the centre of an element by default; the position moves the click to the
  // upper part. The count of zero then waits until the sheet has left the page, so that the next
  // abrirFolha starts afresh.
  await button(page, 'Dispensar').click({position: {x: 200, y: 50}});
  await expect(campoSenha(page)).toHaveCount(0);
}

/**
 * Goes through both steps of the sheet and returns right after the last press, without waiting for
 * an outcome: the caller decides whether to expect the home screen, an error or a held request. It
 * requires the password field to get the focus, which a filled-in password doesn't do, so tests
 * with a stored password take the steps one by one.
 */
async function entrar(page: Page, login: string, senha = SENHA) {
  await abrirFolha(page);
  await campoRA(page).fill(login);
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toBeFocused();
  await expect(page.getByText('Agora sua senha...')).toBeVisible();
  await campoSenha(page).fill(senha);
  await page.locator('#EntrarButton').click();
}

async function sair(page: Page) {
  await button(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Sair'}).click();
}

/**
 * Reduces the usage log to values that can be compared. Each event becomes its kind, its user and
 * the position of its session in the list, because the session ids aren't known beforehand:
 * ['ACESSOU', '433456-6', 1] belongs to the second session. The position is -1 if the session
 * isn't in the list, which can happen when the two parallel reads straddle a new login; callers
 * that poll simply read again.
 */
const registro = async ({control}: {control: {get: <T>(login: string, name: string) => Promise<T>}}) => {
  const [sessoes, eventos] = await Promise.all([
    control.get<Sessao[]>('', 'sessoes'),
    control.get<Evento[]>('', 'eventos'),
  ]);
  return {
    sessoes: sessoes.map(({cdUsuario}) => cdUsuario),
    eventos: eventos
      .filter(({idTipoEvento: {dsTipoEvento}}) => ['ACESSOU', 'ERRO', 'LOGOUT'].includes(dsTipoEvento))
      .map(({idTipoEvento, cdUsuario, idSessao}) => [
        idTipoEvento.dsTipoEvento,
        cdUsuario,
        sessoes.findIndex(({id}) => id === idSessao.id),
      ]),
  };
};

/**
 * Waits until the received requests for this target have a status, which means they were answered.
 * An empty list also passes, so at least one request must have arrived before the call.
 */
async function respondido({control}: LocalServer, alvo: string) {
  await expect.poll(async () => (await control.received(alvo)).every(({status}) => status)).toBe(true);
}

/**
 * Shared by the two hooks. It is emptied in place before each test, so that output of an earlier
 * test can't count against a later one.
 */
const mensagens: string[] = [];
test.beforeEach(({page}) => {
  mensagens.length = 0;
  page.on('console', message => mensagens.push(message.text()));
});

// Runs after each test of the file, so a test has to end on a page of the app, where the storage
// can be read.
test.afterEach('the password is in no storage, event or console', async ({page, server}) => {
  const guardado = await page.evaluate(() => JSON.stringify({...localStorage, ...sessionStorage}));
  const eventos = JSON.stringify(await server.control.get('', 'eventos'));
  expect(guardado + eventos + mensagens.join()).not.toContain(SENHA);
});

test('the first sign-in by R.A.', async ({page, server}) => {
  await page.goto('/');
  await expect(page.getByText(PARTIDA)).toBeVisible();
  // Holding the token request keeps the app in its waiting state until release, so the disabled
  // button can't come and go before it is checked.
  await server.control.fault('POST /token/create', {hold: true});
  await entrar(page, '1234567');
  await expect(button(page, 'Aguarde...')).toBeDisabled();
  await server.control.release();
  await inicio(page);
  await expect(page.getByText('Disciplinas', {exact: true}).first()).toBeVisible();
  await expect(page.getByText('Andamento do curso')).toBeVisible();

  const [{body}] = await server.control.received('POST /token/create');
  // The R.A. was typed as 1234567 and is sent as 123456-7, with the hyphen before the last digit.
  expect(body).toContain('123456-7');
  const [sessao] = await server.control.get<Sessao[]>('', 'sessoes');
  expect(sessao).toMatchObject({
    idFormaAcesso: {dsFormaAcesso: 'MOBILE APP'},
    dsDispositivoAcesso: 'CELULAR',
  });
  await expect
    .poll(() => registro(server))
    .toEqual({sessoes: ['123456-7'], eventos: [['ACESSOU', '123456-7', 0]]});
  const chamadas = async () =>
    (await readPort(page)).map(({port, operation, args}) => [port, operation, ...args]);
  // The contact key is polled because port calls can follow the home screen. The push login is
  // then read once, so it must be recorded no later than the contact key.
  await expect.poll(chamadas).toContainEqual(['marketingCloud', 'setContactKey', '0011234567NVL']);
  expect(await chamadas()).toContainEqual(['push', 'login', '123456-7']);
});

test('the first sign-in by CPF, pasted as it is written', async ({page, server}) => {
  await page.goto('/');
  await abrirFolha(page);
  await campoRA(page).focus();
  // insertText enters the whole text in one go, like a paste. The spaces, dots and hyphen must be
  // dropped, which leaves 52998224725.
  await page.keyboard.insertText(' 529.982.247-25 ');
  await button(page, 'Próximo').click();
  await campoSenha(page).fill(SENHA);
  await page.locator('#EntrarButton').click();
  await inicio(page);
  await expect
    .poll(() => registro(server))
    .toEqual({sessoes: ['52998224725'], eventos: [['ACESSOU', '52998224725', 0]]});
  // The session is kept under the CPF that was entered, while the gateway is asked with the R.A.
  // that belongs to it.
  const [gateway] = await server.control.received('/oauth/token');
  expect(gateway.body).toContain('username=123456-7');

  await sair(page);
  await abrirFolha(page);
  await expect(campoRA(page)).toHaveValue('52998224725');
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toHaveValue(SENHA);
});

test('wrong input and a wrong password let nobody in, and say so', async ({page, server}) => {
  await page.goto('/');
  await abrirFolha(page);
  const proximo = button(page, 'Próximo');
  await expect(proximo).toBeDisabled();
  // The button is disabled while the field is empty, so Enter is the way to reach the message
  // about a missing login.
  await campoRA(page).press('Enter');
  await expect(page.getByText('Campo R.A. ou CPF é obrigatório')).toBeVisible();
  // Four characters are one short of the minimum of five. After the message the button stays
  // disabled until the text changes.
  await campoRA(page).fill('1234');
  await proximo.click();
  await expect(page.getByText('Campo R.A. deve conter entre 5 à 20 caracteres')).toBeVisible();
  await expect(proximo).toBeDisabled();
  await campoRA(page).fill('1234567');
  await proximo.click();

  await campoSenha(page).press('Enter');
  await expect(page.getByText('Por favor, digite sua senha')).toBeVisible();
  await campoSenha(page).fill('errada');
  await button(page, 'Mostrar a senha').click();
  await expect(campoSenha(page)).not.toHaveAttribute('type', 'password');
  await campoSenha(page).press('Enter');
  await expect(page.getByText('Erro ao fazer login')).toBeVisible();
  await expect(page.getByText('Falha ao realizar o login, verifique seu usuário / senha.')).toBeVisible();
  await button(page, 'OK').click();
  await expect(campoSenha(page)).toHaveValue('errada');

  await page.reload();
  await expect(page.getByText('Inscreva-se')).toBeVisible();
  // The one request is the wrong password. The empty one was stopped in the app, and the reload
  // sent nothing, so a refused login isn't tried again at the next start.
  expect(await server.control.received('POST /token/create')).toHaveLength(1);
  expect(await registro(server)).toEqual({sessoes: [], eventos: []});
});

test('who never signed out comes in without typing; who did finds the login filled in', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);

  await server.control.fault('POST /token/create', {hold: true});
  await page.goto('/');
  await expect(page.getByText('Aguarde...')).toBeVisible();
  await server.control.release();
  await inicio(page);

  // The connection is cut at each try, so this start ends at the login button. The stored login
  // must survive that, since a lost connection is no refusal: the next start signs in without
  // typing.
  await server.control.fault('POST /token/create', {end: 'cut', times: null});
  await page.goto('/');
  await expect(button(page, 'Entrar')).toBeVisible();
  await server.control.clearFaults();
  await page.goto('/');
  await inicio(page);

  await sair(page);
  await expect(page.getByText('Olá, bem vindo(a) de volta, Camila!')).toBeVisible();
  await abrirFolha(page);
  await expect(campoRA(page)).toHaveValue('123456-7');
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await expect(campoSenha(page)).not.toBeFocused();
  await expect(campoSenha(page)).toHaveAttribute('type', 'password');
  await expect(button(page, 'Mostrar a senha')).toBeDisabled();
  // One Backspace clears the whole field instead of the last character. From then on the field
  // holds nothing that came from the store, so the button that shows the password may be used.
  await campoSenha(page).press('Backspace');
  await expect(campoSenha(page)).toHaveValue('');
  await expect(button(page, 'Mostrar a senha')).toBeEnabled();

  // "Undo" brings back the stored password, which mustn't be shown.
  await page.keyboard.press('ControlOrMeta+z');
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await expect(button(page, 'Mostrar a senha')).toBeDisabled();
  // A typed password may be shown, because the student knows it.
  await page.keyboard.type(SENHA);
  // The value is the password once and not twice in a row, so typing replaced the restored text
  // instead of adding to it.
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await expect(button(page, 'Mostrar a senha')).toBeEnabled();

  // Taken before the start, to show that the app sends no request at all for a student who has
  // signed out.
  const recebidos = await server.control.received();
  await page.goto('/');
  await expect(page.getByText('Olá, bem vindo(a) de volta, Camila!')).toBeVisible();
  expect(await server.control.received()).toEqual(recebidos);
  // Three sessions: the typed login, the start with the held request and the start after the cut
  // connection. The cut start itself opened none.
  expect((await registro(server)).sessoes).toEqual(Array(3).fill('123456-7'));
});

test('a silent server ends neither the start of the app nor the login', async ({page, server}) => {
  // The clock must be installed before the page loads, so that the timers of the app run on it.
  await page.clock.install();
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);

  await server.control.fault('POST /token/create', {end: 'never'});
  await page.goto('/');
  await expect.poll(() => server.control.received('POST /token/create')).toHaveLength(2);
  // After 15 seconds the start still waits, and 5 more bring the login screen, so it gives up
  // somewhere between 15 and 20 seconds. The password is still filled in afterwards, because
  // silence doesn't count as a refusal.
  await page.clock.fastForward(15_000);
  await expect(page.getByText('Aguarde...')).toBeVisible();
  await page.clock.fastForward(5_000);
  await abrirFolha(page);
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await page.goto('/');
  await inicio(page);
});

test('where each answer takes 25 seconds, the second try signs in', async ({page, server}) => {
  await page.clock.install();
  await page.goto('/');
  const agora = () => page.evaluate(() => Date.now());
  // The delay is measured on the clock of the page: a request goes on once 25 seconds have passed
  // there. The setTimeout runs in Node on real time and merely spaces the looks at that clock, 20
  // ms apart, so about five steps of 5 seconds let a request through.
  await page.route(/\/(main|ms)\//, async route => {
    const chegada = (await agora()) + 25_000;
    while ((await agora()) < chegada) await new Promise(depois => setTimeout(depois, 20));
    await route.continue();
  });
  await entrar(page, '1234567');
  // Each round moves the clock by 5 seconds and gives the page 100 ms of real time to react. A
  // single jump wouldn't do, because requests sent later start a delay of their own.
  await expect(async () => {
    await page.clock.runFor(5000);
    await expect(page.getByText(SEM_SERVICO)).toBeVisible({timeout: 100});
  }).toPass();

  await button(page, 'OK').click();
  await page.locator('#EntrarButton').click();
  await expect(async () => {
    await page.clock.runFor(5000);
    await expect(page).toHaveURL(/\/HomeScreen$/, {timeout: 100});
  }).toPass();
  expect(await server.control.received('POST /token/create')).toHaveLength(1);
  // Some requests may still be waiting in the handler, and their errors must not fail a test that
  // is already done.
  await page.unrouteAll({behavior: 'ignoreErrors'});
});

test('one person, several courses', async ({page, server}) => {
  await page.goto('/');
  await entrar(page, '99351819019');
  await expect(page.getByText('Escolha o perfil para acessar')).toBeVisible();
  await expect(page.getByText('Você tem 02 curso(s).')).toBeVisible();
  await expect(page.getByText('423456-2 (Híbrido)')).toBeVisible();
  await expect(button(page, 'Abrir menu')).toHaveCount(0);
  await page.getByRole('button', {name: /Pedagogia/}).click();
  await inicio(page);
  // The event has to reach the server before the restart, which could otherwise break off its
  // request and leave the log below one entry short.
  await expect.poll(async () => (await registro(server)).eventos).toHaveLength(1);
  await page.goto('/');
  await inicio(page);
  // The session opened with the CPF has no ACESSOU, because no course had been chosen in it. The
  // choice opens session 1, and the restart opens session 2 with the chosen R.A. straight away.
  await expect
    .poll(() => registro(server))
    .toEqual({
      sessoes: ['99351819019', '433456-6', '433456-6'],
      eventos: [
        ['ACESSOU', '433456-6', 1],
        ['ACESSOU', '433456-6', 2],
      ],
    });

  await button(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Configurações'}).click();
  await button(page, 'Trocar curso').click();
  await server.control.fault('POST /token/create', {status: 503});
  await page.getByRole('button', {name: /Educação Física/}).click();
  await expect(page.getByText(SEM_SERVICO)).toBeVisible();
  await button(page, 'Ok').click();
  // The previous failure was spent on one token request, so this try gets past the token and fails
  // at the access rules, with a message of its own.
  await server.control.fault('getRegraAcesso', {status: 500});
  await page.getByRole('button', {name: /Educação Física/}).click();
  await expect(page.getByText('FALHA NO LOGIN!')).toBeVisible();
  await expect(
    page.getByText('Falha ao buscar os dados de acesso, por favor, tente novamente.'),
  ).toBeVisible();
  await button(page, 'Ok').click();
  await expect(button(page, 'Abrir menu')).toHaveCount(0);
  await button(page, 'Voltar').click();
  await expect(button(page, 'Entrar')).toBeVisible();
  // Here phoneBack gives false, while on the choice of a course it gives true and leads to the
  // login. The phone's back key must not return from the login to the choice.
  expect(await phoneBack(page)).toBe(false);
  // The login failed, but wasn't refused, so the phone must keep the password.
  await abrirFolha(page);
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await page.goto('/');
  await inicio(page);
});

test('going back from the choice of a course leaves the login', async ({page, server}) => {
  await page.goto('/');
  await entrar(page, '99351819019');
  await expect(page.getByText('Escolha o perfil para acessar')).toBeVisible();
  await page.goto('/');
  await expect(page.getByText('Escolha o perfil para acessar')).toBeVisible();
  expect(await phoneBack(page)).toBe(true);
  await expect(button(page, 'Entrar')).toBeVisible();
  await page.goto('/');
  await expect(button(page, 'Entrar')).toBeVisible();
  // The typed login and the first restart make two. The start after going back sends none, so
  // leaving the choice also ends the automatic sign-in.
  expect(await server.control.received('POST /token/create')).toHaveLength(2);
});

test('a slow sign-in that was left leaves the next one alone', async ({page, server}) => {
  await page.goto('/');
  await server.control.fault('/info-login', {hold: true});
  await entrar(page, '523456-3');
  // The request must be waiting at the server before the sheet is closed, so that the sign-in is
  // really left halfway.
  await expect.poll(async () => (await server.control.received('/info-login')).length).toBe(1);
  await button(page, 'Dispensar').click({position: {x: 200, y: 50}});
  await entrar(page, '1234567');
  await inicio(page);

  await server.control.release();
  // The late answer has to be out before the checks below, which show that it changed neither the
  // screen nor the stored user.
  await respondido(server, '/info-login');
  await inicio(page);
  const guardado = await page.evaluate(() => ({...localStorage}));
  expect(guardado.usernameLoginRaOuCpf).toBe('123456-7');
  expect(JSON.parse(guardado.userDetail).cdUsuario).toBe('123456-7');
  // The abandoned sign-in did open session 0, but no ACESSOU was written for it; the only one
  // belongs to session 1.
  expect(await registro(server)).toEqual({
    sessoes: ['523456-3', '123456-7'],
    eventos: [['ACESSOU', '123456-7', 1]],
  });
});

test('a sign-out, and another student at once', async ({page, server}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  await sair(page);
  await entrar(page, '2234561');
  await inicio(page);
  await expect
    .poll(() => registro(server))
    .toEqual({
      sessoes: ['123456-7', '223456-1'],
      eventos: [
        ['ACESSOU', '123456-7', 0],
        ['LOGOUT', '123456-7', 0],
        ['ACESSOU', '223456-1', 1],
      ],
    });
  // A token has three parts joined by dots. The middle one is JSON in Base64, and its sub names
  // the user, who must be the second student.
  const {token} = await page.evaluate(() => ({...localStorage}));
  const {sub} = JSON.parse(atob(token.split('.')[1]));
  expect(sub).toBe('223456-1');
});

test('an app closed during the first login of another student greets and fills in that one', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  await sair(page);
  const loginsGuardados = async () =>
    (await readPort(page)).filter(({port, operation}) => port === 'vault' && operation === 'set').length;
  // The first login may have written to the vault too, so what counts is growth beyond this
  // number. It shows that the new login was stored before the app is closed, which the arrival of
  // the token request alone doesn't.
  const antes = await loginsGuardados();
  await server.control.fault('POST /token/create', {hold: true});
  await entrar(page, '2234561');
  await expect.poll(() => server.control.received('POST /token/create')).toHaveLength(2);
  await expect.poll(loginsGuardados).toBeGreaterThan(antes);
  // The hold was spent on the request that is dropped here, so the new start gets its token and
  // signs in with the login stored last.
  await page.goto('/');
  await inicio(page);
  await sair(page);
  await expect(page.getByText('Olá, bem vindo(a) de volta, Rafael!')).toBeVisible();
  await abrirFolha(page);
  await expect(campoRA(page)).toHaveValue('223456-1');
});

test('a sign-out counts at once, also where the usage log is slow and the app is closed', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  // With times null the events stay unanswered through the restart. The student must still count
  // as signed out, so the single token request is the one of the typed login.
  await server.control.fault('/api/evento/', {hold: true, times: null});
  await sair(page);
  await page.goto('/');
  await expect(page.getByText('Olá, bem vindo(a) de volta, Camila!')).toBeVisible();
  expect(await server.control.received('POST /token/create')).toHaveLength(1);
});

test('a recovered password takes the place of the one filled in, wherever the cursor stands', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  await sair(page);
  const recuperada = 'norvel1234';
  // Passwords on the server are kept by CPF, although this student signs in by R.A.
  await server.control.change('', 'senhas', {'52998224725': recuperada});

  const marcado = () =>
    campoSenha(page).evaluate((campo: HTMLInputElement) => [campo.selectionStart, campo.selectionEnd]);
  for (const tecla of [null, 'Home', 'End']) {
    await abrirFolha(page);
    await button(page, 'Próximo').click();
    await expect(campoSenha(page)).toHaveValue(SENHA);
    await campoSenha(page).click({position: {x: 30, y: 20}});
    if (tecla) await page.keyboard.press(tecla);
    // The expected range is 0 to 9, the length of the filled-in password. A click, Home or End
    // leaves all of it selected, so the first typed character replaces it and old and new can't
    // mix.
    await expect.poll(marcado).toEqual([0, SENHA.length]);
    await page.keyboard.type(recuperada);
    await expect(campoSenha(page)).toHaveValue(recuperada);
    // After the last round the sheet stays open, because the steps below go on with the password
    // typed in it.
    if (tecla !== 'End') await fecharFolha(page);
  }

  await button(page, 'Mostrar a senha').click();
  await expect(campoSenha(page)).not.toHaveAttribute('type', 'password');
  // In a typed password End and Backspace work as usual: the 5 is added at the end to give
  // norvel12345, and only that 5 is removed again.
  await campoSenha(page).press('End');
  await page.keyboard.type('5');
  await expect(campoSenha(page)).toHaveValue(`${recuperada}5`);
  await page.keyboard.press('Backspace');
  await page.locator('#EntrarButton').click();
  await inicio(page);
  const tokens = await server.control.received('POST /token/create');
  // One answer for the first login and one for the recovered password. A 401 in between would mean
  // that the old password had been sent.
  expect(tokens.map(({status}) => status)).toEqual([200, 200]);
});

test('a friend on the same phone: a refused login leaves the remembered one, and nobody gets the password of another', async ({
  page,
}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  await sair(page);

  await abrirFolha(page);
  await campoRA(page).fill('2234561');
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toBeVisible();
  // The stored password belongs to the other R.A., so it isn't offered for this one.
  await expect(campoSenha(page)).toHaveValue('');
  await campoSenha(page).fill('errada');
  await page.locator('#EntrarButton').click();
  await button(page, 'OK').click();
  await fecharFolha(page);

  // The refused try must not replace what is remembered: the greeting, the R.A. and the password
  // are still those of the first student.
  await expect(page.getByText('Olá, bem vindo(a) de volta, Camila!')).toBeVisible();
  await abrirFolha(page);
  await expect(campoRA(page)).toHaveValue('123456-7');
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toHaveValue(SENHA);
  await expect(button(page, 'Mostrar a senha')).toBeDisabled();
  await fecharFolha(page);

  await entrar(page, '2234561');
  await inicio(page);
  await sair(page);
  await abrirFolha(page);
  await expect(campoRA(page)).toHaveValue('223456-1');
  // After a successful login of the second student the first one's password is no longer filled
  // in, even if that R.A. is typed.
  await campoRA(page).fill('1234567');
  await button(page, 'Próximo').click();
  await expect(campoSenha(page)).toBeVisible();
  await expect(campoSenha(page)).toHaveValue('');
});

test('the re-enter link of the splash leads to the login at any moment', async ({page, server}) => {
  await page.goto('/');
  await entrar(page, '1234567');
  await inicio(page);
  await server.control.fault('POST /token/create', {hold: true});
  await page.goto('/');
  await page.getByText('Clique aqui para entrar novamente.').click();
  await expect(button(page, 'Entrar')).toBeVisible();
  await server.control.release();
  // The answer comes after the student has left the splash, and it must not pull the page to the
  // home screen.
  await respondido(server, 'POST /token/create');
  await expect(page).toHaveURL(/LoginScreen$/);
  // Following the link also ends the automatic sign-in, so a new start stays at the login.
  await page.goto('/');
  await expect(button(page, 'Entrar')).toBeVisible();
});
