import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Tentativa} from '../../local-server/main/exams/attempts';
import type {LocalServer} from '../../local-server/start';
import {expect, phoneBack, test} from '../fixtures';

const aluno = '123456-7';
test.use({login: {username: aluno, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const sees = (page: Page, texto: string | RegExp) => expect(page.getByText(texto)).toBeVisible();

const tentativas = (server: LocalServer) => server.control.get<Tentativa[]>(aluno, 'tentativas');

async function abrirIniciada(page: Page, server: LocalServer, minutos: number) {
  const [prova, ...outras] = await tentativas(server);
  const iniciadaEm = Date.now() - minutos * 60_000;
  await server.control.set(aluno, 'tentativas', [{...prova, iniciadaEm}, ...outras]);
  await page.goto(screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}}));
  await sees(page, 'Questão 1');
}

async function passar(page: Page, {control}: LocalServer, milliseconds: number) {
  const agora = await page.evaluate(() => Date.now());
  await control.setClock(new Date(agora + milliseconds).toISOString());
  await page.clock.fastForward(milliseconds);
}

async function irPara(page: Page, numero: number) {
  await page.getByText('ver meu progresso').first().click();
  await botao(page, new RegExp(`^Questão ${numero},`)).click();
}

test('a late answer marks its own question and leaves the student where he went', async ({page, server}) => {
  await abrirIniciada(page, server, 1);
  await page.getByRole('radio').first().click();
  await server.control.fault('postQuestionarioAlunoAvaliacao', {hold: true});
  await botao(page, 'Responder').click();
  await expect(botao(page, 'Responder')).toHaveAttribute('aria-busy', 'true');
  await irPara(page, 4);
  await sees(page, 'Questão 4');
  await page.getByRole('radio').nth(2).click();
  await server.control.release();
  await expect(botao(page, 'Responder')).toBeEnabled();
  await expect(page.getByRole('radio').nth(2)).toBeChecked();
  await sees(page, 'Questão 4');

  await server.control.fault('/questionario-aluno-item/710102', {hold: true});
  await irPara(page, 2);
  await irPara(page, 3);
  await sees(page, 'Questão 3');
  await server.control.release();
  await server.control.fault('/questionario-aluno-item/710105', {status: 500});
  await page.getByRole('radio').nth(1).click();
  await irPara(page, 5);
  await sees(page, 'Questão 3');
  await expect(page.getByRole('radio').nth(1)).toBeChecked();
  await page.getByText('ver meu progresso').first().click();
  await expect(botao(page, /, respondida$/)).toHaveCount(1);
  await expect(botao(page, 'Questão 1, respondida')).toBeVisible();
});

test('questions that do not load can be asked for again, and a finish whose answer is lost counts', async ({
  page,
  server,
}) => {
  await server.control.fault('getInfoItemQuestionarioAluno', {status: 500});
  await server.control.fault('getInfoAgendamento', {status: 500});
  await page.goto(screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}}));
  await sees(page, 'Não foi possível carregar as informações do agendamento.');
  await botao(page, 'Tentar novamente').click();
  await page.getByRole('checkbox').click();
  // This load follows the start of the exam, and its failure must not keep the questions from opening.
  await server.control.fault('getInfoAgendamento', {status: 500});
  await botao(page, 'Responder questões').click();
  await sees(page, 'Não foi possível listar as questões');
  await expect.poll(async () => (await server.control.received('getInfoAgendamento')).length).toBe(4);
  await botao(page, 'Tentar novamente').click();
  await sees(page, 'Questão 1');

  const [prova, ...outras] = await tentativas(server);
  const iniciadaEm = Date.now() - 10 * 60_000 + 3000;
  await server.control.set(aluno, 'tentativas', [{...prova, iniciadaEm}, ...outras]);
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await expect(botao(page, 'Finalizar avaliação')).toBeDisabled();
  await expect(botao(page, 'Finalizar avaliação')).toBeEnabled();
  await server.control.fault('postFinalizarAvaliacao', {end: 'lost'});
  await botao(page, 'Finalizar avaliação').click();
  await botao(page, 'Sim').click();
  await sees(page, 'Você finalizou a avaliação');
});

test('a finish that could not be confirmed at once leads out as soon as a record shows it', async ({
  page,
  server,
}) => {
  await abrirIniciada(page, server, 15);
  await server.control.fault('postFinalizarAvaliacao', {end: 'lost'});
  await server.control.fault('getInfoAgendamento', {status: 500});
  await botao(page, 'Finalizar avaliação').click();
  await botao(page, 'Sim').click();
  await sees(page, 'Ocorreu um erro ao finalizar o questionário, tente novamente');
  await botao(page, 'OK').click();
  await sees(page, 'Você finalizou a avaliação');
  await expect(page).toHaveURL(/AgendamentoAvaliacaoDigitalScreen/);
});

test('the consent waits for the materials above it, but not for long', async ({page, server}) => {
  await server.control.fault('getInfoMaterial', {hold: true});
  await page.clock.install();
  await page.goto(screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}}));
  await expect
    .poll(async () => (await server.control.received('getEnunciadoQuestao')).length)
    .toBeGreaterThan(0);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await page.clock.fastForward(5000);
  await expect(page.getByRole('checkbox')).toBeVisible();
});

test('time that runs out under another screen is told once the student is back', async ({page, server}) => {
  await page.clock.install();
  await abrirIniciada(page, server, 49);
  await botao(page, 'Notificações').click();
  await expect(page).toHaveURL(/NotificacaoScreen/);
  await passar(page, server, 61_000);
  await expect(page.getByText('Tempo restante: 00:00:00')).toBeAttached();
  await expect(page.getByText('Tempo esgotado')).toHaveCount(0);
  await botao(page, 'Voltar').click();
  await sees(page, 'Tempo esgotado');
  await botao(page, 'OK').click();
  await expect(page).toHaveURL(/AgendamentoAvaliacaoDigitalScreen/);
  await expect(page.getByText('Tempo esgotado')).toHaveCount(0);
});

test('a start whose answer got lost counts, and the end of the time waits for the answer that is on its way', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}}));
  await page.getByRole('checkbox').click();
  await server.control.fault('iniciarAvaliacaoDigital', {end: 'lost', times: null});
  await botao(page, 'Responder questões').click();
  await sees(page, 'Questão 1');

  await page.clock.install();
  await abrirIniciada(page, server, 40);
  await page.getByRole('radio').first().click();
  await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 400, hold: true});
  // The app gives the answer up after 20 seconds, and the exam's time must end before that.
  const [{iniciadaEm = 0}] = await tentativas(server);
  const restante = iniciadaEm + 50 * 60_000 - (await page.evaluate(() => Date.now()));
  await passar(page, server, restante - 8000);
  await botao(page, 'Responder').click();
  await phoneBack(page);
  await sees(page, 'Enviando, por favor, aguarde...');
  await passar(page, server, 9000);
  await sees(page, 'Tempo restante: 00:00:00');
  await expect(page.getByText('Tempo esgotado')).toHaveCount(0);
  await server.control.release();
  await sees(page, 'Ocorreu um erro ao responder a questão');
  await botao(page, 'OK').click();
  await sees(page, 'Tempo esgotado');
});
