/*
 * Follows a student through a proficiency track: answering an exercise, returning to a saved
 * answer, leaving for a game, passing the course and recovering from failed loads. abrir loads a
 * track by its code, and abrirSubTopico goes down to the sheet where the exercises and games are.
 * Much of it concerns timing: answers are held while the student taps, closes or reopens
 * something, and the released answer must not undo what was done meanwhile. The counts of received
 * requests at the end of a test guard against sending twice.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Evento} from '../../local-server/main/account/usageLog';
import {expect, readPort, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

/**
 * The first track has not been started, so its second topic is locked; the second already holds a
 * saved answer.
 */
const [NOVA, INICIADA] = ['TPEXC', 'TPRED'];
const PARABENS = 'Parabéns, você finalizou o curso!';

/**
 * Both tracks share the same short name, so cdDisciplina alone decides which one is loaded.
 */
const abrir = (page: Page, cdDisciplina: string) =>
  page.goto(screenAddress('DisciplinaScreen', {disciplina: {cdShortname: 'TP_X', cdDisciplina}}));
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const responder = (page: Page) => botao(page, 'RESPONDER');

/**
 * The topic has to be opened first, because its subtopics are not on the page until then.
 */
async function abrirSubTopico(page: Page, topico: string, subTopico: string) {
  await botao(page, topico).click();
  await page.getByText(subTopico).click();
}

test('on the first visit a student answers, hears about it, and the next topic opens', async ({
  page,
  server,
}) => {
  await abrir(page, NOVA);
  await expect(page.getByText('Excel para o dia a dia')).toBeVisible();
  await expect(page.getByText(/^\d\d\/\d\d\/\d{4} \d\d:\d\d:\d\d$/)).toBeVisible();
  await expect(page.getByText('Conteúdo da edição anterior')).toHaveCount(0);
  // A locked topic says so in its button's name, and a tap must not unfold it. Near the end of
  // this test the same topic is found without 'Bloqueada'.
  await botao(page, 'Bloqueada Na prática').click();
  await expect(page.getByText('exercícios')).toHaveCount(0);

  await abrirSubTopico(page, 'Primeiros passos', 'conceitos essenciais');
  await botao(page, 'CONCEITOS ESSENCIAIS').click();
  await expect(responder(page)).toBeDisabled();
  await page.getByRole('radio', {name: 'C4'}).click();

  // The failed answer must keep the choice, so that the student can send it again without choosing
  // anew.
  await server.control.fault('postRespostaAlunoTrilhaProficiencia', {status: 500});
  await responder(page).click();
  await expect(page.getByText('Por favor, tente recarregar as informações')).toBeVisible();
  await expect(page.getByRole('radio', {name: 'C4'})).toBeChecked();

  await server.control.fault('postRespostaAlunoTrilhaProficiencia', {end: 'half'});
  await responder(page).click();
  // Once the answer is in, a tap on this text must leave the choice as it was.
  await page.getByText('C:4', {exact: true}).click();
  await expect(page.getByRole('radio', {name: 'C4'})).toBeChecked();
  await expect(page.getByText('OPÇÃO • C4')).toBeVisible();
  await expect(page.getByText('Isso mesmo! Siga para a próxima aula.')).toBeVisible();
  await botao(page, 'PRÓXIMA AULA').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await abrirSubTopico(page, 'Na prática', 'exercícios');
  await expect(page.getByText('Com que sinal começa toda fórmula?')).toBeVisible();

  const prazos = (await server.control.received('postDadosPrazoTrilhaProficiencia')).length;
  // Each reading of the track goes with one sending of the deadline, so the totals are compared
  // with each other and not with a fixed number.
  expect(prazos).toBe((await server.control.received('getDadosTrilhaProficiencia')).length);
  const eventos = await server.control.get<Evento[]>('', 'eventos');
  // Two events are expected because the button was tapped twice, the failed attempt included.
  expect(eventos.filter(({cdItemTela}) => cdItemTela === 'BOTÃO RESPONDER')).toEqual([
    expect.objectContaining({cdUsuario: '123456-7', cdShortname: 'TP_X', cdTela: null}),
    expect.objectContaining({cdUsuario: '123456-7'}),
  ]);
});

test('a saved answer is chosen again, but never over what the student has just tapped', async ({
  page,
  server,
}) => {
  await abrir(page, INICIADA);
  await abrirSubTopico(page, 'Primeiros passos', 'conceitos essenciais');
  await botao(page, 'CONCEITOS ESSENCIAIS').click();
  const salva = page.getByRole('radio', {name: 'A bibliografia'});
  await expect(salva).toBeChecked();
  // Closes the exercise, so that opening it again asks for the saved answer afresh and meets the
  // hold set next.
  await botao(page, 'CONCEITOS ESSENCIAIS').click();

  await server.control.fault('getRespostaAlunoTrilhaProficiencia', {hold: true});
  await botao(page, 'CONCEITOS ESSENCIAIS').click();
  const tocada = page.getByRole('radio', {name: 'A ideia principal'});
  await tocada.click();
  // The wait is set up before the release, or the response could pass unnoticed. Only after it has
  // arrived do the checks prove that the late saved answer did not replace the fresh tap.
  const chegou = page.waitForResponse(/resposta-aluno\/curso/);
  await server.control.release();
  await chegou;
  await expect(tocada).toBeChecked();
  await expect(salva).not.toBeChecked();

  // The sheet is closed and reopened while the answer is still under way. Until it arrives the old
  // choice is shown and 'RESPONDER' stays disabled, so a second answer can't be sent. The count at
  // the end confirms a single request.
  await server.control.fault('postRespostaAlunoTrilhaProficiencia', {hold: true});
  await responder(page).click();
  await botao(page, 'Dispensar').click({position: {x: 200, y: 20}});
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByText('conceitos essenciais').click();
  await botao(page, 'CONCEITOS ESSENCIAIS').click();
  await expect(salva).toBeChecked();
  await expect(responder(page)).toBeDisabled();
  await server.control.release();
  await expect(page.getByText('OPÇÃO • A ideia principal')).toBeVisible();
  expect(await server.control.received('postRespostaAlunoTrilhaProficiencia')).toHaveLength(1);
});

test('a game opens in the browser, after a notice that can be turned down', async ({page}) => {
  // The template string joins the arguments into one text, so the address is found at whatever
  // position it was passed.
  const jogos = async () =>
    (await readPort(page)).filter(({operation, args}) => operation === 'open' && `${args}`.includes('/game'));
  await abrir(page, INICIADA);
  await abrirSubTopico(page, 'Primeiros passos', 'jogo de abertura');
  await botao(page, 'DESAFIO RÁPIDO').click();
  await expect(page.getByText(/^Você será redirecionado/)).toBeVisible();
  await botao(page, 'Dispensar').click({position: {x: 200, y: 20}});
  await expect(page.getByText(/^Você será redirecionado/)).toHaveCount(0);
  // Turning the notice down must open nothing; the game is opened later, after 'OK'.
  expect(await jogos()).toEqual([]);

  await page.getByText('jogo de abertura').click();
  await botao(page, 'DESAFIO RÁPIDO').click();
  await botao(page, 'OK').click();
  await expect.poll(jogos).toHaveLength(1);
});

test('a student who has passed reads so, at the top and in place of the game', async ({page}) => {
  await page.goto('/');
  await botao(page, 'Curso de Proficiência, 3 disciplinas').click();
  await botao(page, /^Matemática básica/).click();
  // One message stands at the top at first. Opening the final game's subtopic adds the second, in
  // the place where the start button would be.
  await expect(page.getByText(PARABENS)).toHaveCount(1);
  await expect(page.getByText('Prazo para finalização do curso:')).toHaveCount(0);
  await abrirSubTopico(page, 'Desafio final', 'jogo final');
  await expect(page.getByText('Mostre o que aprendeu.')).toBeVisible();
  await expect(page.getByText(PARABENS)).toHaveCount(2);
  await expect(botao(page, 'COMECE JÁ')).toHaveCount(0);
});

test('without course or deadline the page says so, and loads them later', async ({page, server}) => {
  const falha = page.getByText('Houve um problema ao carregar os dados.');
  await server.control.fault('getDadosPrazoTrilhaProficiencia', {status: 500, body: {id: 1, message: 'x'}});
  await server.control.fault('getDadosTrilhaProficiencia', {status: 500});
  await abrir(page, INICIADA);
  // Both loads have failed, yet a single notice is expected, not one for each.
  await expect(falha).toHaveCount(1);
  await expect(page.getByRole('progressbar', {name: 'Carregando'})).toHaveCount(0);
  // Without the track no deadline may be sent, even though its reading failed too.
  expect(await server.control.received('postDadosPrazoTrilhaProficiencia')).toEqual([]);

  // The earlier fault has been used up, so it is set again. The first reload then brings the track
  // but not the deadline, and the notice stays until the second reload brings that as well.
  await server.control.fault('getDadosPrazoTrilhaProficiencia', {status: 500, body: {id: 1, message: 'x'}});
  await page.getByText('Recarregar').click();
  await expect(botao(page, 'Primeiros passos')).toBeVisible();
  await expect(falha).toHaveCount(1);
  await page.getByText('Recarregar').click();
  await expect(page.getByText('Prazo para finalização do curso:')).toBeVisible();
  await expect(falha).toHaveCount(0);
});
