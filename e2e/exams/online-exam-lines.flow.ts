/*
 * Drives the digital exam in a browser while parts of the local server are made silent, slow,
 * refusing or cut off. Every test but the last calls `iniciar`, which rewrites the stored attempt
 * so that the exam is already running when the page opens. Faults are set just before the step
 * whose request they should catch, because an earlier request could use them up. What the student
 * sees is then compared with `respostas`, the answers the server really stored, so a choice that
 * is merely displayed cannot pass for a saved one.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import type {Tentativa} from '../../local-server/main/exams/attempts';
import type {LocalServer} from '../../local-server/start';
import {expect, readPort, test} from '../fixtures';

const aluno = '123456-7';
test.use({login: {username: aluno, password: 'norvel123'}});

const MINUTE = 60_000;
const prova = screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}});
/**
 * `exact` makes a string match the whole name, so 'Responder' does not hit 'Responder questões'. A
 * regular expression ignores it and has to bring its own anchors.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * Positions count from 0, while the option ids end in a count from 1: `opcao(page, 2)` in question
 * 710104 is stored as 7101043.
 */
const opcao = (page: Page, posicao: number) => page.getByRole('radio').nth(posicao);
const sees = (page: Page, texto: string | RegExp) => expect(page.getByText(texto)).toBeVisible();
const tentativas = (server: LocalServer) => server.control.get<Tentativa[]>(aluno, 'tentativas');
const respostas = async (server: LocalServer) => (await tentativas(server))[0].respostas;

/**
 * '0:34:58' gives 0 * 3600 + 34 * 60 + 58 = 2098. Without a time in the text, minutes and seconds
 * are undefined and the result is NaN, which fails every comparison, so a surrounding poll tries
 * again instead of passing too early.
 */
const segundosRestantes = async (page: Page) => {
  const texto = await page.getByText(/Tempo restante/).textContent();
  const [horas, minutos, segundos] = (/\d+:\d+:\d+/.exec(texto ?? '')?.[0] ?? '').split(':').map(Number);
  return horas * 3600 + minutos * 60 + segundos;
};

/**
 * Makes the first attempt one that began 15 minutes ago and returns the moment it ends: with 50
 * minutes in total, that is 35 minutes from now. The other attempts are written back as they were,
 * because `set` gets the whole list.
 */
async function iniciar(server: LocalServer, respondidas = {}) {
  const [atual, ...outras] = await tentativas(server);
  const iniciadaEm = Date.now() - 15 * MINUTE;
  await server.control.set(aluno, 'tentativas', [{...atual, iniciadaEm, respostas: respondidas}, ...outras]);
  return iniciadaEm + 50 * MINUTE;
}

async function irPara(page: Page, numero: number) {
  await page.getByText('ver meu progresso').first().click();
  // The comma ends the number, so question 1 cannot match a question 10.
  await botao(page, new RegExp(`^Questão ${numero},`)).click();
  await sees(page, `Questão ${numero}`);
}

test('on a silent line no question waits for another one, and what was chosen stays', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await iniciar(server);
  await page.goto(prova);
  await opcao(page, 1).click();
  // Without `times` the fault takes one request: the answer to question 1 gets no reply, while the
  // later one to question 4 is stored.
  await server.control.fault('postQuestionarioAlunoAvaliacao', {end: 'never'});
  await botao(page, 'Responder').click();
  await irPara(page, 4);
  await opcao(page, 2).click();
  // Every request for the text of question 5 hangs, so after question 4 the app waits for its next
  // question. Going to question 2 must work all the same.
  await server.control.fault('/questionario-aluno-item/710105', {end: 'never', times: null});
  await botao(page, 'Responder').click();
  await expect.poll(() => respostas(server)).toEqual({710104: 7101043});
  await irPara(page, 2);
  await opcao(page, 0).click();
  await botao(page, 'Responder').click();
  await sees(page, 'Questão 3');
  expect(await respostas(server)).toEqual({710102: 7101021, 710104: 7101043});

  // The jump of 21 seconds takes the app past its wait for the silent answer. Question 3 is on
  // screen by then, so the message has to name question 1.
  await page.clock.fastForward(21_000);
  await sees(page, 'Ocorreu um erro ao responder a questão 1');
  await botao(page, 'OK').click();
  await irPara(page, 1);
  await expect(opcao(page, 1)).toBeChecked();

  await irPara(page, 3);
  await opcao(page, 3).click();
  await botao(page, 'Finalizar avaliação').click();
  await sees(page, /^Você alterou sua resposta da questão 1 e não clicou no botão responder/);
  // 'Não' leaves question 1 unsent, and 'Confirmar' sends the choice of question 3. The stored
  // answers then hold 7101034 for question 3 and nothing for question 1.
  await botao(page, 'Não').click();
  await sees(page, /^Você alterou sua resposta da questão 3 e não clicou no botão responder/);
  await botao(page, 'Confirmar').click();
  await sees(page, /^Ao finalizar, você estará concluindo a avaliação/);
  expect(await respostas(server)).toEqual({710102: 7101021, 710103: 7101034, 710104: 7101043});
  await botao(page, 'Sim').click();
  await sees(page, 'Você finalizou a avaliação');
});

test('a choice is kept on other questions, and counts as saved only when the server took it', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await iniciar(server);
  await page.goto(prova);
  await opcao(page, 1).click();
  await irPara(page, 4);
  await opcao(page, 2).click();
  // Status 200 with `erro` in the body is a refusal, too, so the status alone must not count as
  // saved.
  await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 200, body: {erro: true}});
  await botao(page, 'Responder').click();
  await sees(page, 'Ocorreu um erro ao responder a questão');
  await botao(page, 'OK').click();
  await server.control.expireTokens();
  await server.control.fault('/auth-api-controller/auth/token', {end: 'never', times: null});
  await botao(page, 'Responder').click();
  // Six steps of 5 seconds make 30 seconds on the page's clock. The real pause between them lets
  // network replies and promises settle, so a timer that is set only after an earlier one has run
  // also gets its turn; one big jump could miss it.
  for (let seconds = 0; seconds < 30; seconds += 5) {
    await page.clock.runFor(5000);
    await page.waitForTimeout(100);
  }
  await sees(page, 'Ocorreu um erro ao responder a questão');
  await botao(page, 'OK').click();
  await server.control.clearFaults();
  expect(await respostas(server)).toEqual({});

  await botao(page, 'Finalizar avaliação').click();
  await sees(page, /^Você alterou sua resposta da questão 1 e não clicou no botão responder/);
  await botao(page, 'Confirmar').click();
  await sees(page, /^Você alterou sua resposta da questão 4 e não clicou no botão responder/);
  // Set only now, when the dialog about question 4 shows that question 1 has been dealt with. Any
  // earlier, the fault would have hit the answer to question 1.
  await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 400});
  await botao(page, 'Confirmar').click();
  await sees(page, 'Ocorreu um erro ao responder a questão');
  await botao(page, 'OK').click();
  await botao(page, 'Finalizar avaliação').click();
  await sees(page, /^Você alterou sua resposta da questão 4 e não clicou no botão responder/);
  await botao(page, 'Confirmar').click();
  await sees(page, /^Ao finalizar, você estará concluindo a avaliação/);
  expect(await respostas(server)).toEqual({710101: 7101012, 710104: 7101043});
});

test('the exam isn’t complete after a refused answer, nor while a new one is on its way', async ({
  page,
  server,
}) => {
  const respondidas = {710101: 7101011, 710102: 7101021, 710103: 7101031, 710104: 7101041};
  await iniciar(server, respondidas);
  await page.goto(prova);
  await sees(page, 'Questão 5');
  await opcao(page, 1).click();
  await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 400});
  await botao(page, 'Responder').click();
  await sees(page, 'Ocorreu um erro ao responder a questão');
  await botao(page, 'OK').click();
  // If the refused answer counted, a dialog would now say that the exam is complete.
  await irPara(page, 1);
  await opcao(page, 2).click();
  // This changed answer is held back, and the answer to question 5 overtakes it. The exam may not
  // be called complete yet, so the app shows question 1 with its new choice and a busy button
  // until `release`.
  await server.control.fault('postQuestionarioAlunoAvaliacao', {hold: true});
  await botao(page, 'Responder').click();
  await irPara(page, 5);
  await opcao(page, 0).click();
  await botao(page, 'Responder').click();
  await sees(page, 'Questão 1');
  await expect(opcao(page, 2)).toBeChecked();
  await expect(botao(page, 'Responder')).toHaveAttribute('aria-busy', 'true');
  await server.control.release();
  await sees(page, 'Avaliação Concluída');
  expect(await respostas(server)).toEqual({...respondidas, 710101: 7101013, 710105: 7101051});
});

test('each answer that fails under another screen is told', async ({page, server}) => {
  await iniciar(server);
  await page.goto(prova);
  await server.control.fault('postQuestionarioAlunoAvaliacao', {status: 500, hold: true, times: 2});
  await opcao(page, 1).click();
  await botao(page, 'Responder').click();
  await irPara(page, 2);
  await opcao(page, 1).click();
  await botao(page, 'Responder').click();
  await botao(page, 'Notificações').click();
  await expect(page).toHaveURL(/NotificacaoScreen/);
  // The wait starts before `release`, or a quick response could be missed. It covers one of the
  // two responses; the poll below waits for both messages.
  const chegou = page.waitForResponse(/responder/);
  await server.control.release();
  await chegou;
  await botao(page, 'Voltar').click();
  const avisos = async () =>
    (await readPort(page)).filter(({port}) => port === 'dialog').map(({args}) => args[1]);
  const erro = 'Ocorreu um erro ao responder a questão';
  // The two failures may arrive in either order, hence the sort. It puts the plain message before
  // the same text with a 1 at its end.
  await expect.poll(async () => (await avisos()).sort()).toEqual([erro, `${erro} 1`]);
});

test('a question whose text never comes is told, and can be asked for again', async ({page, server}) => {
  await page.clock.install();
  await iniciar(server);
  await page.goto(prova);
  await opcao(page, 1).click();
  await server.control.fault('/questionario-aluno-item/710102', {end: 'never'});
  await botao(page, 'Responder').click();
  await expect.poll(() => respostas(server)).toEqual({710101: 7101012});
  await expect(botao(page, 'Finalizar avaliação')).toBeEnabled();
  await page.clock.fastForward(21_000);
  await sees(page, 'Não foi possível carregar a questão 2.');
  await expect(opcao(page, 1)).toBeChecked();
  // The fault was used up by the first request for question 2, so this one gets the text.
  await botao(page, 'Tentar novamente').click();
  await sees(page, 'Questão 2');
});

test('back in the app without a connection, a running exam stays and goes on by itself', async ({
  page,
  server,
}) => {
  await iniciar(server);
  await page.goto(prova);
  await opcao(page, 1).click();
  await server.control.fault('/avaliacao-api-controller', {end: 'cut', times: null});
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(true));
  await sees(page, 'Tentando reconectar ao servidor...');
  await expect(opcao(page, 1)).toBeChecked();
  await server.control.clearFaults();
  await sees(page, 'Tempo Mínimo de Avaliação: 10 min.');
  await botao(page, 'Responder').click();
  await sees(page, 'Questão 2');
  expect(await respostas(server)).toEqual({710101: 7101012});

  // A firewall's page with the status 404 says nothing about the exam.
  await server.control.fault('getValidaQuestionarioAluno', {status: 404, body: '<html>Manutenção</html>'});
  await page.goto(prova);
  await sees(page, 'Não foi possível carregar as informações do agendamento.');
  await server.control.fault('getValidaQuestionarioAluno', {status: 200, body: true});
  await botao(page, 'Tentar novamente').click();
  await sees(page, 'Questão 2');
});

test('the time left is the server’s, on a slow line and on a phone whose clock was set', async ({
  page,
  server,
}) => {
  const fimEm = await iniciar(server);
  await server.control.fault('getInfoAgendamento', {delay: 6000});
  await page.goto(prova);
  await expect(page.getByText('Questão 1')).toBeVisible({timeout: 30_000});
  await expect.poll(async () => (await server.control.received('getInfoAgendamento')).length).toBe(2);
  // Uses the clock of the test process, which the page's faked clock does not touch. It therefore
  // stays a valid reference when the phone's time jumps.
  const restantes = () => (fimEm - Date.now()) / 1000;
  await expect.poll(async () => Math.abs((await segundosRestantes(page)) - restantes())).toBeLessThan(2);

  await page.clock.install();
  await page.goto(prova);
  await sees(page, 'Questão 1');
  // One hour ahead is more than the 35 minutes that were left, so a countdown by the phone's clock
  // would be over. The requests are counted on from the two before, so at least four in all are
  // needed here.
  await page.clock.setSystemTime(Date.now() + 60 * MINUTE);
  await expect
    .poll(async () => (await server.control.received('getInfoAgendamento')).length)
    .toBeGreaterThan(3);
  await expect.poll(async () => Math.abs((await segundosRestantes(page)) - restantes())).toBeLessThan(3);
  await opcao(page, 0).click();
  await botao(page, 'Responder').click();
  await sees(page, 'Questão 2');

  // Again 40 minutes on the page's clock exceed the time left, while the server's time has hardly
  // moved.
  await page.clock.fastForward(40 * MINUTE);
  await expect.poll(async () => Math.abs((await segundosRestantes(page)) - restantes())).toBeLessThan(3);
  await expect(page.getByText('Tempo esgotado')).toHaveCount(0);
  await opcao(page, 0).click();
  await botao(page, 'Responder').click();
  await sees(page, 'Questão 3');
});

test('an exam that is released while the student waits opens by itself', async ({page, server}) => {
  const info = {idQuestionarioAluno: 7101, idQuestionario: 1, nrTempoFinalizar: '00:50:00'};
  const naoLiberado = {
    ...info,
    dsStatusAvaliacao: 'NAO_LIBERADO',
    nrTolerancia: '00:04:00',
    flPodeIniciar: false,
  };
  await server.control.fault('getInfoAgendamento', {status: 200, body: naoLiberado});
  await page.goto(prova);
  await page.getByRole('checkbox').click();
  // The box is ticked, yet the button stays disabled because the faked reply says so. That reply
  // is used once; the next comes from the server itself and enables the button without a tap.
  await expect(botao(page, 'Responder questões')).toBeDisabled();
  await expect(botao(page, 'Responder questões')).toBeEnabled();
  const liberado = {...info, dsStatusAvaliacao: 'LIBERADO', nrTempoDecorrido: '00:00:00'};
  await server.control.fault('getInfoAgendamento', {status: 200, body: liberado});
  await botao(page, 'Responder questões').click();
  await sees(page, 'Questão 1');
  // ': 0 min' cannot match ': 10 min'. The first text comes with the faked info, the second once
  // the app has asked again.
  await sees(page, /Tempo Mínimo de Avaliação: 0 min/);
  await sees(page, /Tempo Mínimo de Avaliação: 10 min/);
});
