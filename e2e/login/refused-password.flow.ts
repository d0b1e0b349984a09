/*
 * Changes the student's password on the local server while the app is in different states, and
 * checks what the app tells, keeps and sends once the old login is refused. alterarSenha causes
 * the refusal; entrarNovamente or entrar signs in with the new password in the flows that go on
 * afterwards. The flows then compare the screen with the requests recorded by the server. Faults
 * and holds go through the server's control object and have to be set before the action they are
 * meant to hit.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Tentativa} from '../../local-server/main/exams/attempts';
import type {LocalServer} from '../../local-server/start';
import {expect, readPort, test} from '../fixtures';
import {lerAviso} from '../lerAviso';
import {ALUNO, botao, escolher, login, texto} from '../support/passos';

test.use({login});

const ANDAMENTO = 'Você já concluiu 17 de 40 disciplinas obrigatórias';
const PALAVRAS = 'Paguei em dobro.';
const NAO_REGISTROU =
  'Não foi possível registrar o Atendimento Eletrônico nesse momento, tente novamente mais tarde.';
const NOVA = 'Segredo2026';
const RECUSADO = 'Seu login não é mais aceito. Se você alterou a senha, entre com a nova.';

/**
 * Replaces the password and expires the refresh tokens, so neither the stored password nor a
 * renewal can bring back the session. With alvo, the matching request gets a 401, which lets a
 * flow choose the action that meets the refusal. Without it, the access tokens expire and any
 * request using one can meet it.
 */
async function alterarSenha({control}: LocalServer, alvo?: string) {
  await control.change('', 'senhas', {'52998224725': NOVA});
  await control.expireRefreshTokens();
  if (alvo) await control.fault(alvo, {status: 401});
  else await control.expireTokens();
}

/**
 * Counts the recorded dialog calls instead of looking at the screen, so a notice that has been
 * closed still counts and a repeated one gives 2.
 */
const avisos = async (page: Page) =>
  (await readPort(page)).filter(({port, args}) => port === 'dialog' && args[0] === 'Entre novamente').length;

/**
 * Fills in the password alone; the flow relies on the login screen still knowing the user name.
 */
async function entrar(page: Page) {
  await expect(page).toHaveURL(/LoginScreen$/);
  await botao(page, 'Entrar').click();
  await botao(page, 'Próximo').click();
  await page.locator('#SenhaTextField').fill(NOVA);
  await page.locator('#EntrarButton').click();
  await expect(page).toHaveURL(/HomeScreen$/);
}

async function entrarNovamente(page: Page) {
  await expect(texto(page, RECUSADO)).toBeVisible();
  await botao(page, 'OK').click();
  await entrar(page);
}

/**
 * Takes the same area and subject each time, so on a second call the description shows whether the
 * draft was kept.
 */
async function abrirAtendimento(page: Page) {
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Atendimento Eletrônico'}).click();
  await botao(page, 'Novo Pedido').click();
  await escolher(page, 'Área *', 'Financeiro');
  await escolher(page, 'Assunto *', 'Reembolso');
}
const descricao = (page: Page) => page.getByLabel('Descrição *', {exact: true});

test('whoever has changed the password elsewhere reads so once, and signs in with the new one', async ({
  page,
  server,
}) => {
  await page.goto('/');
  await expect(page.getByText(ANDAMENTO)).toBeVisible();
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
  await alterarSenha(server);
  // The home screen reloads, and all its requests are refused at the same time.
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await entrarNovamente(page);
  await expect(page.getByText(ANDAMENTO)).toBeVisible();
  expect(await avisos(page)).toBe(1);
  const tokens = await server.control.received('POST /token/create');
  // The old password earns no more 200 after the change: the 401 is the one attempt with it, and
  // the last 200 is the sign-in with NOVA. A separate attempt for each refused request would add
  // more 401s.
  expect(tokens.map(({status}) => status)).toEqual([200, 200, 401, 200]);
});

test('a ticket that is being written keeps its words, and is filed once', async ({page, server}) => {
  await page.goto('/');
  await abrirAtendimento(page);
  await descricao(page).fill(PALAVRAS);
  await alterarSenha(server, 'salvaSae');
  await botao(page, 'Salvar').click();
  await lerAviso(page, 'ERRO!', NAO_REGISTROU);
  await entrarNovamente(page);

  await abrirAtendimento(page);
  await expect(descricao(page)).toHaveValue(PALAVRAS);
  await botao(page, 'Salvar').click();
  await expect(texto(page, /Atendimento cadastrado\.$/)).toBeVisible();
  const enviados = await server.control.received('salvaSae');
  expect(enviados.map(({status}) => status)).toEqual([401, 200]);
});

test('a ticket that is on its way arrives and says so over the login, and its words are gone', async ({
  page,
  server,
}) => {
  await page.goto('/');
  // These requests are refused later, while the ticket is being sent.
  await server.control.fault('/api/evento/', {hold: true, times: null});
  await abrirAtendimento(page);
  await descricao(page).fill(PALAVRAS);
  let entregar = () => {};
  const entregue = new Promise<void>(resolve => (entregar = resolve));
  // The POST reaches the server at once, but its answer waits for entregar, so the ticket is filed
  // while the app is still waiting to hear of it.
  await page.route(/\/sae\b/i, async route => {
    if (route.request().method() !== 'POST') return route.fallback();
    const response = await route.fetch();
    await entregue;
    return route.fulfill({response});
  });
  await botao(page, 'Salvar').click();
  await expect.poll(() => server.control.received('salvaSae')).toMatchObject([{status: 200}]);
  await alterarSenha(server);
  await server.control.release();
  await expect(texto(page, RECUSADO)).toBeVisible();
  await botao(page, 'OK').click();
  await expect(page).toHaveURL(/LoginScreen$/);
  entregar();
  await expect(page.getByRole('alertdialog')).toContainText('Atendimento cadastrado.');
  await botao(page, 'OK').click();
  await entrar(page);
  await abrirAtendimento(page);
  await expect(descricao(page)).toHaveValue('');
});

test('a running exam goes on with its answers', async ({page, server}) => {
  const tentativas = () => server.control.get<Tentativa[]>(ALUNO, 'tentativas');
  const [prova, ...outras] = await tentativas();
  const iniciadaEm = Date.now() - 15 * 60_000;
  // Makes the first attempt one that began 15 * 60_000 = 900,000 ms ago and has no answers, so it
  // opens at question 1. The other attempts are passed back unchanged because the list is set as a
  // whole.
  await server.control.set(ALUNO, 'tentativas', [{...prova, iniciadaEm, respostas: {}}, ...outras]);
  const responder = async () => {
    await page.getByRole('radio').nth(1).click();
    await botao(page, 'Responder').click();
  };
  const endereco = screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}});
  await page.goto(endereco);
  await responder();
  await expect(texto(page, 'Questão 2')).toBeVisible();
  await alterarSenha(server, 'postQuestionarioAlunoAvaliacao');
  await responder();
  await expect(texto(page, RECUSADO)).toBeVisible();
  await botao(page, 'OK').click();
  await expect(texto(page, 'Ocorreu um erro ao responder a questão')).toBeVisible();
  await botao(page, 'OK').click();
  await entrar(page);
  await page.goto(endereco);
  await expect(texto(page, 'Questão 2')).toBeVisible();
  await responder();
  await expect(texto(page, 'Questão 3')).toBeVisible();
  // Three taps on Responder leave two answers: the refused one for question 2 was not stored, and
  // its repetition was.
  expect(Object.keys((await tentativas())[0].respostas)).toEqual(['710101', '710102']);
});

test('at the start a refused password leads to the login without a word', async ({page, server}) => {
  await alterarSenha(server);
  await page.goto('/');
  await expect(botao(page, 'Entrar')).toBeVisible();
  expect(await avisos(page)).toBe(0);
});

test('an applicant never reads of a login that is refused', async ({page, server}) => {
  await page.goto('/');
  await botao(page, 'Mais opções').click();
  await page.getByRole('menuitem', {name: 'Sair'}).click();
  await page.getByText('Minha Inscrição').click();
  await page.getByLabel('CPF').fill('52998224725');
  await botao(page, 'Buscar').click();
  await server.control.fault('/controle-servico/ativa/', {hold: true});
  await page.getByText('clique aqui').click();
  await expect.poll(() => server.control.received('/controle-servico/ativa/')).toHaveLength(1);
  await alterarSenha(server);
  await server.control.release();
  // Waits until the renewal has been refused; counting notices earlier would give 0 even if one
  // were still to come.
  await expect
    .poll(async () => (await server.control.received('/token/renew')).map(({status}) => status))
    .toEqual([401]);
  await expect(page.getByText('clique aqui')).toBeVisible();
  expect(await avisos(page)).toBe(0);
});
