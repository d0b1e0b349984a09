/*
 * Books and cancels digital exams while answers get lost, are held back, are refused or come
 * malformed, and checks that the student is told the truth and nothing is ordered twice. Tests
 * prepare the server through `server.control`, act on the page, then compare what the page shows
 * with the requests or records on the server. `perderRecibo` is used where the server carries out
 * a request but the page gets no answer; faults on the list of bookings take away the page's means
 * of finding out. Such traps must be set before the click that sends the request.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, outlastHold, phoneBack, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

/**
 * Serves both as the login and as the key under which the server keeps this student's records.
 */
const ALUNO = '123456-7';

test.use({login: {username: ALUNO, password: 'norvel123'}});

/**
 * `exact` applies to text names only; Playwright ignores it for a regular expression, so patterns
 * need their own anchors.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const sees = (page: Page, texto: string | RegExp) => expect(page.getByText(texto).first()).toBeVisible();

const ALGORITMOS = 'ALGORITMOS E PROGRAMAÇÃO | CURSANDO';
const REQUISITOS = 'ENGENHARIA DE REQUISITOS | CURSANDO';
/**
 * Ancestors come before descendants in document order, so `last()` picks the innermost matching
 * block around the title, which is the row itself. The locator is looked up afresh at each use and
 * stays valid after the list reloads.
 */
const linha = (page: Page, exame: string) =>
  page.locator('div[tabindex="-1"]', {has: page.getByText(exame, {exact: true})}).last();
const algoritmos = (page: Page) => linha(page, ALGORITMOS);

/**
 * Stops at the open confirmation, with nothing booked yet. Tests use this gap to set their faults
 * before clicking "Sim".
 */
async function escolher(page: Page) {
  await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
  await algoritmos(page).getByRole('button', {name: 'Agendar'}).click();
  await botao(page, /12\/mai/).click();
  await botao(page, 'Agendar').first().click();
  await sees(page, 'Confirmar agendamento');
}

/**
 * Closes the three layers from the top down. Each must be gone before the next press, or two
 * presses could hit the same layer.
 */
async function sairDosDias(page: Page) {
  for (const aberta of ['Confirmar agendamento', 'Horário da avaliação', 'realização da avaliação entre']) {
    await phoneBack(page);
    await expect(page.getByText(aberta)).toHaveCount(0);
  }
}

const verAgendado = (page: Page) =>
  expect(algoritmos(page)).toContainText('12/05/2026  19:00 - 20:30 (horário local)');

// Puts the server a week before the slot of 12 May that the tests book, so that the slot still
// lies ahead whenever they run.
test.beforeEach(({server}) => server.control.setClock('2026-05-05T10:00:00-03:00'));

test('a booking and a cancellation whose answers get lost count', async ({page, server}) => {
  await escolher(page);
  // The booking is made but its answer never arrives. Success must still be shown, and the counts
  // at the end prove that it was found by looking and not by sending the request again.
  await perderRecibo(page, /questionario-aluno\/inserir/);
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento realizado!');
  await verAgendado(page);

  await algoritmos(page).getByRole('button', {name: 'Cancelar'}).click();
  await perderRecibo(page, /questionario-aluno\/cancelar/);
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento cancelado!');
  await expect(algoritmos(page)).toContainText('agendamento cancelado');
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
  expect(await server.control.received('cancelarAgendamento')).toHaveLength(1);
});

const INCERTO = /Não foi possível confirmar se a operação foi concluída/;

test('a slot is not booked again while it may be booked already', async ({page, server}) => {
  await escolher(page);
  await perderRecibo(page, /questionario-aluno\/inserir/);
  // With `times: null` the fault lasts until `clearFaults`. The list that would reveal the booking
  // is out of reach, so the outcome stays open.
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500, times: null});
  // The second "Sim" may only ask again how the first one ended. Its message is left open because
  // "Recarregar" is needed from it below.
  for (const vez of [1, 2]) {
    await botao(page, 'Sim').click();
    await sees(page, INCERTO);
    if (vez === 1) await botao(page, 'Fechar').click();
  }
  await server.control.clearFaults();
  await botao(page, 'Recarregar').click();
  await sees(page, 'Agendamento realizado!');
  await verAgendado(page);
  // Two confirmations and one reload, yet a single booking request.
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
});

test('when nobody can tell how a request ended, the list shows it as soon as it is back', async ({
  page,
  server,
}) => {
  // Sends a request whose outcome can't be learned, then mends the server before closing the
  // message. In that order, the next load of the list can already show the truth.
  const semResposta = async (endereco: RegExp) => {
    await perderRecibo(page, endereco);
    await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500, times: null});
    await botao(page, 'Sim').click();
    await sees(page, INCERTO);
    await server.control.clearFaults();
    await botao(page, 'Fechar').click();
  };
  await escolher(page);
  await semResposta(/questionario-aluno\/inserir/);
  await sairDosDias(page);
  await verAgendado(page);

  await algoritmos(page).getByRole('button', {name: 'Cancelar'}).click();
  await semResposta(/questionario-aluno\/cancelar/);
  // The question about cancelling is still open under the closed message. Declining it now changes
  // nothing, as the cancellation has already taken place, and the row must say so.
  await botao(page, 'Não').click();
  await expect(algoritmos(page)).toContainText('agendamento cancelado');
});

test('nobody leaves a booking on its way; after 20 silent seconds its end is told by name', async ({
  page,
  server,
}) => {
  // Must come before the page is opened, so that the app's timers run on the clock that the test
  // moves forward. It shows the same time as the server.
  await page.clock.install({time: new Date('2026-05-05T10:00:00-03:00')});
  await escolher(page);
  await server.control.fault('postAgendamento', {hold: true});
  await botao(page, 'Sim').click();
  // Makes sure the request is on its way before going back is tried; until the hold has been
  // outlasted, that press must do nothing.
  await expect(botao(page, 'Sim')).toHaveAttribute('aria-busy', 'true');
  await phoneBack(page);
  await expect(page.getByText('Confirmar agendamento')).toBeVisible();
  await outlastHold(page);
  // Now going back works again. The loop closes only two layers, and the test moves on to the
  // notifications from there.
  for (const aberta of ['Confirmar agendamento', 'Horário da avaliação']) {
    await phoneBack(page);
    await expect(page.getByText(aberta)).toHaveCount(0);
  }
  await botao(page, 'Notificações').click();
  await expect(page).toHaveURL(/NotificacaoScreen/);
  await server.control.release();
  // The student is on another screen by now, so the message has to name the exam. The `s` flag
  // lets the pattern run across line breaks.
  await expect(page.getByRole('alertdialog')).toContainText(
    /Agendamento realizado!.*Algoritmos e programação/s,
  );
  await botao(page, 'OK').click();
  // Gives any delayed navigation left over from the booking time to fire. The student must remain
  // on the notifications.
  await page.clock.fastForward(1500);
  await expect(page).toHaveURL(/NotificacaoScreen/);
  // The first step back lands on the list and the second on the home screen, so the late answer
  // has left no extra screens in between.
  await botao(page, 'Voltar').click();
  await verAgendado(page);
  await botao(page, 'Voltar').click();
  await expect(page).toHaveURL(/HomeScreen/);
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
});

test('the end of one cancellation answers no question about another exam', async ({page, server}) => {
  await page.clock.install({time: new Date('2026-05-05T10:00:00-03:00')});
  await escolher(page);
  await botao(page, 'Sim').click();
  // Two booked exams are needed: this one, and the other that is booked from the start and is
  // cancelled first.
  await verAgendado(page);
  await linha(page, REQUISITOS).getByRole('button', {name: 'Cancelar'}).click();
  await server.control.fault('cancelarAgendamento', {hold: true});
  await botao(page, 'Sim').click();
  await expect(botao(page, 'Sim')).toHaveAttribute('aria-busy', 'true');
  await outlastHold(page);
  await phoneBack(page);
  await expect(page.getByText('Confirmar cancelamento')).toHaveCount(0);
  // Leaves the screen and returns by the menu while the first cancellation is still held, then
  // asks about the other exam.
  await botao(page, 'Voltar').click();
  await botao(page, 'Abrir menu').click();
  await botao(page, 'Avaliação Digital').click();
  await algoritmos(page).getByRole('button', {name: 'Cancelar'}).click();
  // The new question must not take over the busy state of the request still running for the other
  // exam.
  await expect(botao(page, 'Sim')).toBeEnabled();

  await server.control.release();
  await expect(page.getByRole('alertdialog')).toContainText(
    /Agendamento cancelado!.*Engenharia de requisitos/s,
  );
  await botao(page, 'OK').click();
  await page.clock.fastForward(3000);
  // Even after three more seconds, the end of the other cancellation must not have closed this
  // question, which is still unanswered.
  await expect(page.getByText('Confirmar cancelamento')).toBeVisible();
  await botao(page, 'Não').click();
  await expect(linha(page, REQUISITOS)).toContainText('agendamento cancelado');
  await verAgendado(page);
  expect(await server.control.received('cancelarAgendamento')).toHaveLength(1);
});

/**
 * Holds just the fields these tests read. `reserva` may be absent, so it is read with `?.`.
 */
interface Oportunidade {
  idQuestionario: number;
  reserva?: {idQuestionarioAluno: number};
}

test('a refused cancellation is told as such: the booking had been moved elsewhere', async ({
  page,
  server,
}) => {
  await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
  const requisitos = linha(page, REQUISITOS);
  await requisitos.getByRole('button', {name: 'Cancelar'}).click();
  const [ANTES, DEPOIS] = [7301, 7399];
  // Gives the booking a new number while the question is open, so the page still knows it as 7301
  // and the server as 7399. Both records must change together to keep pointing at each other. The
  // replacement works on the JSON text and thus reaches every nested occurrence.
  for (const estado of ['oportunidades', 'tentativas']) {
    const todas = JSON.stringify(await server.control.get(ALUNO, estado));
    await server.control.set(ALUNO, estado, JSON.parse(todas.replaceAll(`${ANTES}`, `${DEPOIS}`)));
  }
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento não encontrado.');
  await expect(page.getByText('Agendamento cancelado!')).toHaveCount(0);
  await botao(page, 'Não').click();
  // An array demands exactly these two buttons in this order: the exam is still booked and can be
  // changed or cancelled.
  await expect(requisitos.getByRole('button')).toHaveText(['Cancelar', 'Editar']);
  const exames = await server.control.get<Oportunidade[]>(ALUNO, 'oportunidades');
  expect(exames.filter(({reserva}) => reserva?.idQuestionarioAluno === DEPOIS)).toHaveLength(1);
});

test('a slot that was refused as full is offered no more', async ({page, server}) => {
  await escolher(page);
  const horarios = await server.control.get<{idHorario: number}[]>('', 'horariosDeProva');
  // The slot is filled only after the confirmation has opened, so the page offers it in good faith
  // and learns of it from the refusal. The other slots are written back unchanged.
  await server.control.set(
    '',
    'horariosDeProva',
    horarios.map(um => (um.idHorario === 502 ? {...um, vagas: 0} : um)),
  );
  await botao(page, 'Sim').click();
  await sees(page, 'As vagas para este horário foram preenchidas.');
  // With reduced motion, as in all flows, the message must show without fading in.
  await expect(page.getByRole('alert')).toHaveCSS('opacity', '1');
  await botao(page, 'Não').click();
  // `..` steps up to the parent element, which also holds the vacancies and the button of this
  // slot.
  const noite = page.getByText('Horário da avaliação: 19:00 - 20:30').locator('..');
  await expect(noite).toContainText('Vagas esgotadas');
  await expect(noite.getByRole('button')).toHaveCount(0);
});

test('a paid service that a lost booking has used up is not used for the next one', async ({
  page,
  server,
}) => {
  const exames = await server.control.get<Oportunidade[]>(ALUNO, 'oportunidades');
  const fisica = exames.filter(({idQuestionario}) => idQuestionario === 930);
  // With a single exam left, the pattern `^Agendar, ` can match only its button.
  await server.control.set(ALUNO, 'oportunidades', fisica);
  await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
  // Paid exams ask twice: "Sim" for the slot and "Sim, agendar" for the fee. Faults have to be in
  // place before this is called.
  const agendar = async (dia: RegExp) => {
    await botao(page, /^Agendar, /).click();
    await botao(page, dia).click();
    await botao(page, 'Agendar').first().click();
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
  };
  await sees(page, 'FÍSICA GERAL | CURSANDO');
  // The service is ordered normally and only the booking after it loses its answer. The service is
  // therefore spent, although the page can't know that yet.
  await perderRecibo(page, /questionario-aluno\/inserir/);
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500, times: null});
  await agendar(/12\/mai/);
  await sees(page, INCERTO);
  await server.control.clearFaults();
  await botao(page, 'Fechar').click();
  await sairDosDias(page);
  await sees(page, '12/05/2026  19:00 - 20:30 (horário local)');
  await botao(page, /^Cancelar, /).click();
  await botao(page, 'Sim').click();
  await sees(page, 'agendamento cancelado');
  await agendar(/15\/mai/);
  await sees(page, 'Prova substitutiva agendada com sucesso.');
  // One service for 12 May and one for 15 May. A count of 1 would mean that the second booking had
  // relied on the spent one.
  expect(await server.control.received('gerarServicoProvaSub')).toHaveLength(2);
});

test('a paid service is made once, and only where the open charges from before are known', async ({
  page,
  server,
}) => {
  const exames = await server.control.get<Oportunidade[]>(ALUNO, 'oportunidades');
  const fisica = exames.filter(({idQuestionario}) => idQuestionario === 930);
  await server.control.set(ALUNO, 'oportunidades', fisica);
  await server.control.fault('getCobrancasEmAberto', {status: 500, times: null});
  await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
  await botao(page, /^Agendar, /).click();
  await botao(page, /12\/mai/).click();
  await botao(page, 'Agendar').first().click();
  const confirmar = async () => {
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
  };
  await confirmar();
  await sees(page, /não foi possível consultar suas cobranças em aberto/);
  // Without the list of open charges, an earlier unpaid service could go unnoticed, so none may be
  // ordered.
  expect(await server.control.received('gerarServicoProvaSub')).toEqual([]);
  await botao(page, 'OK').click();

  await server.control.clearFaults();
  // The first list, from before the order, is answered as usual.
  await server.control.fault('getCobrancasEmAberto', {delay: 0});
  // Faults queue up: the harmless one above is used by the first list, and the next two requests
  // fail. The page then can't tell at once whether the order with the lost answer went through.
  await server.control.fault('getCobrancasEmAberto', {status: 500, times: 2});
  await perderRecibo(page, /gerar-servico/);
  await confirmar();
  await sees(page, INCERTO);
  await botao(page, 'Fechar').click();
  await confirmar();
  await sees(page, 'Prova substitutiva agendada com sucesso.');
  // Of the three confirmations, the first ordered nothing, the second ordered the service and the
  // third found it and booked with it.
  expect(await server.control.received('gerarServicoProvaSub')).toHaveLength(1);
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
});

test('whoever closes the app between the paid service and the booking pays one fee', async ({
  page,
  server,
}) => {
  const exames = await server.control.get<Oportunidade[]>(ALUNO, 'oportunidades');
  const fisica = exames.filter(({idQuestionario}) => idQuestionario === 930);
  await server.control.set(ALUNO, 'oportunidades', fisica);
  /** The request `ultimo` never gets an answer. */
  const agendar = async (ultimo?: RegExp, flChega?: boolean) => {
    await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
    // Drops the trap of the previous round, which would otherwise go on swallowing the same
    // requests. The page load before it stands for reopening the app, with nothing kept in its
    // memory.
    await page.unrouteAll();
    let flEnviado = false;
    if (ultimo)
      await page.route(ultimo, async route => {
        // Passes the request on to the server when `flChega` is set. The route is never fulfilled
        // in either case, so the page is left waiting.
        if (flChega) await route.fetch();
        flEnviado = true;
      });
    await botao(page, /^Agendar, /).click();
    await botao(page, /12\/mai/).click();
    await botao(page, 'Agendar').first().click();
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
    // The next round reloads the page, so the request must have been caught, and if passed on also
    // answered, before this returns.
    if (ultimo) await expect.poll(() => flEnviado).toBe(true);
  };
  // Round one creates the service but loses the answer, round two is cut off before the booking
  // reaches the server, and round three completes. All three must share one fee of 75.
  await agendar(/gerar-servico/, true);
  await agendar(/questionario-aluno\/inserir/, false);
  await agendar();
  await sees(page, 'Prova substitutiva agendada com sucesso.');
  const cobrancas = await server.control.get<{valor: number}[]>(ALUNO, 'cobrancas');
  expect(cobrancas.filter(({valor}) => valor === 75)).toHaveLength(1);
});

test('records that come odd take no page down', async ({page, server}) => {
  // Besides empty entries there are two usable exams: 920 can be booked despite its text ids and
  // numeric name, and 921 counts as booked though its date is a word and its hour a number.
  const exames = [
    null,
    {},
    {
      id: '1',
      idQuestionario: '920',
      nmDisciplina: 2026,
      flPodeAgendar: true,
      flTransicao: 0,
      idPoloAluno: '31',
    },
    {
      id: 2,
      idQuestionario: 921,
      dsStatus: 7,
      flAgendado: 1,
      dtAvaliacao: 'amanhã',
      hrInicial: 19,
      nmPolo: null,
    },
  ];
  const polos = [
    null,
    {idPolo: 31, nmPolo: 'CENTRO', idQuestionario: 920},
    {idPolo: 32, idQuestionario: 920},
  ];
  // Only the last two slots have a date. Their vacancies, the text '1' and the number 2, must add
  // up to the 3 expected below; joined as text they would give 12.
  const horarios = [
    {idHorario: 1, dtAvaliacao: null, nrVagasDisponiveis: null},
    {idHorario: 2, dtAvaliacao: '2026-05-12', nrVagasDisponiveis: '1', hrInicial: 19, flPodeAgendar: true},
    {idHorario: 3, dtAvaliacao: '2026-05-12', nrVagasDisponiveis: 2, dsIndisponivel: ''},
  ];
  // A fault with status 200 replaces the body of an otherwise successful answer. All of them are
  // set before the page opens and loads its lists.
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 200, body: exames});
  await server.control.fault('getHistoricoAgendamento', {status: 200, body: [null, {}, {nrAno: 2026}]});
  await server.control.fault('getAgendamentoPolos', {status: 200, body: polos});
  await server.control.fault('getHorariosDisponiveisAgendamentoPolo', {status: 200, body: horarios});
  await page.goto(screenAddress('AgendamentoAvaliacaoDigitalScreen'));
  await sees(page, 'Agendado para');
  await botao(page, /^Agendar, /).click();
  await expect(botao(page, 'CENTRO')).toBeVisible();
  await botao(page, /^3 vagas 12\/mai/).click();
  // Without `first()` this click needs exactly one such button, so the slot that lacks
  // `flPodeAgendar` must not offer one.
  await botao(page, 'Agendar').click();
  await sees(page, 'Horário: 19');
  // The reason arrives as an object instead of text, so the page has to fall back on its general
  // message.
  await server.control.fault('postAgendamento', {status: 200, body: {erro: true, mensagem: {codigo: 7}}});
  await botao(page, 'Sim').click();
  await sees(page, 'Não foi possível realizar o agendamento');
});
