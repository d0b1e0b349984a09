/*
 * Takes a student through the digital exam in its normal order: the authorised materials with
 * their checkbox, the questions, and the end by the last answer or by the clock. `comecar` passes
 * the opening page and has to come before `responder`, which expects a question with nothing
 * chosen. Time is moved on the server with `setClock` while the browser keeps its own, and the app
 * is then brought to the foreground so that it reads the time again. Several tests end with the
 * requests the server received, where one that was sent twice or not at all shows.
 */
import type {Locator, Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Tentativa} from '../../local-server/main/exams/attempts';
import {boxOf, expect, tapTwice, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const MINUTE = 60_000;
const prova = (idQuestionarioAluno: number) =>
  screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno}});
const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
/**
 * The accessible name begins with the letter and a dot, as in 'A.'. The double backslash leaves
 * one in the pattern, which makes the dot literal.
 */
const alternativa = (page: Page, letra: string) =>
  page.getByRole('radio', {name: new RegExp(`^${letra}\\.`)});
const enunciado = (page: Page, texto: string | RegExp) => expect(page.getByText(texto)).toBeVisible();

/**
 * A text without a time gives NaN, for which no comparison holds, so the polls go on until the
 * countdown can be read.
 */
const tempoRestante = async (page: Page) => {
  const texto = await page.getByText(/Tempo restante/).textContent();
  const [horas, minutos, segundos] = (/\d+:\d+:\d+/.exec(texto ?? '')?.[0] ?? '').split(':').map(Number);
  return horas * 3600 + minutos * 60 + segundos;
};

async function comecar(page: Page) {
  await expect(botao(page, 'Responder questões')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await botao(page, 'Responder questões').click();
}

async function responder(page: Page, letra: string) {
  // Holds for a question without a choice. Where a choice is already there, after a failed or an
  // earlier answer, the tests click the option and the button directly.
  await expect(botao(page, 'Responder')).toBeDisabled();
  await alternativa(page, letra).click();
  await botao(page, 'Responder').click();
}

test('an exam that is interrupted goes on where it was, and ends when its time is over', async ({
  page,
  server,
}) => {
  const aluno = '123456-7';
  const tentativa = async () =>
    (await server.control.get<Tentativa[]>(aluno, 'tentativas')).find(
      ({idQuestionarioAluno}) => idQuestionarioAluno === 7101,
    )!;
  await page.goto(prova(7101));
  await enunciado(page, 'Materiais Autorizados');
  await comecar(page);

  await enunciado(page, 'Questão 1');
  await responder(page, 'A');
  await expect(page.getByRole('heading', {name: 'Questão 2'})).toHaveAttribute('aria-live', 'polite');
  await responder(page, 'C');
  await enunciado(page, 'Questão 3');
  await alternativa(page, 'B').click();

  // Waits until the countdown is below the full 50 minutes, so that `antes` is taken from a
  // running clock.
  await expect.poll(() => tempoRestante(page)).toBeLessThan(50 * 60);
  const antes = await tempoRestante(page);
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await server.control.setClock(new Date(Date.now() + 5 * MINUTE).toISOString());
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  // The server is 5 minutes ahead now: if `antes` was 2990, the display must fall to 2690 or less
  // and yet stay above 2660. The 30 seconds are slack for the steps between.
  await expect.poll(() => tempoRestante(page)).toBeLessThanOrEqual(antes - 5 * 60);
  expect(await tempoRestante(page)).toBeGreaterThan(antes - 5 * 60 - 30);
  await enunciado(page, 'Questão 3');
  await expect(alternativa(page, 'B')).toBeChecked();

  // The return from the background kept the unsent B of question 3. Loading the address anew loses
  // it, and the two answers that were sent decide where the exam goes on.
  await page.goto(prova(7101));
  await enunciado(page, 'Questão 3');
  await expect(page.getByText('Materiais Autorizados')).toHaveCount(0);
  await expect(alternativa(page, 'B')).not.toBeChecked();

  const {iniciadaEm = 0, respostas} = await tentativa();
  expect(respostas).toEqual({710101: 7101011, 710102: 7101023});
  // Puts the server 4 seconds before the end of the 50 minutes, so the time runs out while the
  // exam is on screen.
  await server.control.setClock(new Date(iniciadaEm + 50 * MINUTE - 4000).toISOString());
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await enunciado(page, 'Tempo esgotado');
  await botao(page, 'OK').click();
  await expect(page).toHaveURL(/AgendamentoAvaliacaoDigitalScreen/);
  await expect(page.getByText('Tempo esgotado')).toHaveCount(0);
  // When the time is over, the app sends no request of its own to finish the exam.
  expect(await server.control.received('postFinalizarAvaliacao')).toEqual([]);
});

test('"Responder" stands in the middle of its button, beside a taller one', async ({page}) => {
  await page.setViewportSize({width: 320, height: 640});
  await page.goto(prova(7101));
  await comecar(page);
  const meioDe = async (locator: Locator) => {
    const {y, height} = await boxOf(locator);
    return y + height / 2;
  };
  // While the options' formulas load, they move the button.
  await expect(page.getByRole('img', {name: '3', exact: true})).toBeVisible();
  // Shows that the button is stretched to a good height; in a button no taller than its text, the
  // comparison of the centres would prove little.
  expect((await boxOf(botao(page, 'Responder'))).height).toBeGreaterThan(50);
  // With 0 digits the two centres may differ by less than half a pixel.
  expect(await meioDe(page.getByText('Responder', {exact: true}))).toBeCloseTo(
    await meioDe(botao(page, 'Responder')),
    0,
  );
});

test('the last answer leads to the end, and each answer went out once', async ({page, server}) => {
  await page.goto(prova(7101));
  await comecar(page);
  for (const numero of [1, 2, 3, 4]) {
    await enunciado(page, `Questão ${numero}`);
    if (numero === 2) {
      // The answer to question 2 fails once and is sent again, which is why 710102 stands twice in
      // the list of requests below.
      await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 500});
      await responder(page, 'B');
      await enunciado(page, 'Ocorreu um erro ao responder a questão');
      await botao(page, 'OK').click();
      await expect(alternativa(page, 'B')).toBeChecked();
      await botao(page, 'Responder').click();
    } else await responder(page, 'B');
  }
  await page.getByText('ver meu progresso').first().click();
  await botao(page, 'Questão 1, respondida').click();
  await enunciado(page, 'Questão 1');
  await expect(alternativa(page, 'B')).toBeChecked();
  await alternativa(page, 'D').click();
  await botao(page, 'Responder').click();
  // After the changed answer to question 1 the app skips questions 2 to 4, which have answers, and
  // shows the one that is left.
  await enunciado(page, 'Questão 5');
  await responder(page, 'A');

  await enunciado(page, 'Avaliação Concluída');
  await botao(page, 'OK').click();
  await enunciado(page, 'Você finalizou a avaliação');
  await botao(page, 'OK').click();
  await expect(page).toHaveURL(/AgendamentoAvaliacaoDigitalScreen/);

  const enviadas = await server.control.received('postQuestionarioAlunoAvaliacao');
  expect(enviadas.map(({body}) => JSON.parse(body).idQuestionarioAlunoItem)).toEqual([
    710101, 710102, 710102, 710103, 710104, 710101, 710105,
  ]);
  expect(await server.control.received('postFinalizarAvaliacao')).toHaveLength(1);
  const eventos = (await server.control.received('/evento/')).map(({body}) => JSON.parse(body));
  const daProva = eventos.filter(({cdTela}) => cdTela === 'AvaliacaoDigitalScreen');
  // Four questions make five 'SALVAR' because the failed try counts as well. 'MUDAR' is the move
  // back to question 1, followed by its new answer and the one to question 5.
  expect(daProva.map(({idTipoEvento}) => idTipoEvento.dsTipoEvento)).toEqual([
    'ACESSO A TELA',
    'ACESSAR',
    ...Array(5).fill('SALVAR'),
    'MUDAR',
    'SALVAR',
    'SALVAR',
    'FINALIZAR',
  ]);
});

test('an exam that is not open yet opens by itself, and one that may not be taken says why', async ({
  page,
  server,
}) => {
  await page.goto(prova(1));
  await enunciado(page, 'Esta avaliação não está vinculada ao seu usuário.');
  await expect(botao(page, 'Tentar novamente')).toBeVisible();
  await page.goto(prova(7103));
  await enunciado(page, 'Avaliação já finalizada!');

  await page.goto(prova(7102));
  await page.getByRole('checkbox').click();
  await expect(botao(page, 'Responder questões')).toBeDisabled();
  // The server jumps ahead by 120 - 5 = 115 seconds. The button then has to become enabled with no
  // further tap on the page.
  await server.control.setClock(new Date(Date.now() + 2 * MINUTE - 5000).toISOString());
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await expect(botao(page, 'Responder questões')).toBeEnabled();
  const mensagem = 'O polo ainda não liberou esta avaliação.';
  await server.control.fault('iniciarAvaliacaoDigital', {status: 200, body: {erro: true, mensagem}});
  // Two quick taps may send one start request, which the count at the end checks.
  await tapTwice(botao(page, 'Responder questões'));
  await enunciado(page, 'Ocorreu um erro');
  await enunciado(page, mensagem);
  await expect(page).toHaveURL(/HomeScreen/);
  expect(await server.control.received('iniciarAvaliacaoDigital')).toHaveLength(1);
});
