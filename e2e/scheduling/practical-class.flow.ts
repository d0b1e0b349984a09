/*
 * Takes the booking of a practical class through a real page against the local server, from
 * opening the list to booking, moving and cancelling, and then through refusals, lost answers and
 * held ones. Small helpers open the list, pick day and hour and confirm, while the tests compare
 * what the screen says with what the server received. Dates come from the server's own slots at
 * run time, so the tests name slots by id. A fault has to be set before the tap that should meet
 * it, and the order of the steps matters within each test.
 */
import type {Page} from '@playwright/test';

import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, outlastHold, pressEscape, tapTwice, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

test.use({login: {username: '233456-4', password: 'norvel123'}});

const NOVA = 'MEDIÇÃO DE ÁREAS E VOLUMES';

/**
 * Playwright ignores `exact` when the name is a regular expression, so a pattern must bring its
 * own anchors.
 */
const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
/**
 * The name goes into the pattern unescaped, so it must not hold characters with a meaning in
 * regular expressions.
 */
const oferta = (page: Page, nome: string) => botao(page, new RegExp(`Oferta: ${nome}\\s*Capacidade`));

async function abrirLista(page: Page) {
  await page.goto('/');
  await page.getByRole('button', {name: 'Matriculadas, 4 disciplinas'}).click();
  await page.getByRole('button', {name: /^Cálculo i /}).click();
  await botao(page, 'Agendamento de Aulas Práticas').click();
}

async function verNaLista(page: Page, dia: string) {
  await expect(page.getByRole('heading', {name: 'Agendamento de Aulas Práticas'})).toBeVisible();
  await expect(page.getByText(`Dia: ${dia}`)).toBeVisible();
}

interface Horario {
  idOfertaAgendamentoItem: number;
  dtOferta: string;
}

async function horario({control}: LocalServer, id: number) {
  const todos = await control.get<Horario[]>('', 'horariosAulasPraticas');
  // An id that the server doesn't offer gives undefined here, and the test then stops at the date
  // on the next line.
  const item = todos.find(({idOfertaAgendamentoItem}) => idOfertaAgendamentoItem === id)!;
  // The screen shows the day first: "2026-03-09" is split, reversed and joined to "09/03/2026".
  return {item, dia: item.dtOferta.split('-').reverse().join('/')};
}

/**
 * The day must come first, because the button for the hour has to read "Selecione um horário"
 * afterwards. That also holds when a booking is edited and an hour was already filled in.
 */
async function escolher(page: Page, dia: string, hora: string) {
  await botao(page, /^Dia/).click();
  await page.getByRole('menuitem', {name: dia}).click();
  await botao(page, 'Selecione um horário').click();
  await page.getByRole('menuitem', {name: hora}).click();
}

async function confirmar(page: Page) {
  await botao(page, 'Agendar').click();
  await botao(page, 'Sim, agendar').click();
}

/**
 * Reads of the same address are dropped, which leaves the writes in the order of their arrival. An
 * empty body stays '' because `&&` stops before JSON.parse, which would throw on it.
 */
const enviados = async ({control}: LocalServer) =>
  (await control.received('/oferta-agendamento-item-aluno'))
    .filter(({verb}) => verb !== 'GET')
    .map(({verb, body}) => [verb, body && JSON.parse(body)]);

test('a student books a practical class, moves it and cancels it', async ({page, server}) => {
  const noite = await horario(server, 8013);
  const tarde = await horario(server, 8012);
  await abrirLista(page);
  await expect(oferta(page, NOVA)).toContainText('Vagas disponíveis: 9');
  // The double tap must still lead to a single form, which the strict locators below rely on.
  await tapTwice(oferta(page, NOVA));

  await expect(botao(page, 'Selecione o dia')).toBeDisabled();
  await expect(botao(page, 'Agendar')).toBeDisabled();
  await escolher(page, noite.dia, '19:00 - 21:00');
  await botao(page, 'Agendar').click();
  for (const texto of [
    'Polo: DROVENALIA CENTRO',
    'Espaço físico: LABORATÓRIO 2',
    `Dia: ${noite.dia}`,
    'Horário: 19:00 - 21:00',
  ])
    await expect(page.getByText(`• ${texto}`)).toBeVisible();
  // Two quick taps may send one booking: the list of writes at the end holds a single POST.
  await tapTwice(botao(page, 'Sim, agendar'));
  await expect(page.getByText('Sucesso!')).toBeVisible();

  await verNaLista(page, noite.dia);
  // The count follows the booking from 9 to 8, and cancelling brings it back to 9 further down.
  await expect(oferta(page, NOVA)).toContainText('Vagas disponíveis: 8');
  // The student already has other bookings, and the new one stands last.
  await botao(page, 'editar').last().click();
  await expect(botao(page, `Dia: ${noite.dia}`)).toBeVisible();
  await expect(botao(page, 'Horário: 19:00 - 21:00')).toBeVisible();
  await escolher(page, tarde.dia, '14:00 - 16:00');
  await confirmar(page);
  await verNaLista(page, tarde.dia);

  await botao(page, 'Cancelar').last().click();
  await expect(page.getByText('Uma vez cancelado, o agendamento não poderá ser restaurado')).toBeVisible();
  await botao(page, 'Sim').click();
  // The button is locked while the cancellation is under way, so it can't be sent twice.
  await expect(botao(page, 'Sim')).toBeDisabled();
  await expect(page.getByText('Agendamento cancelado!')).toBeVisible();
  await expect(oferta(page, NOVA)).toContainText('Vagas disponíveis: 9');
  await expect(page.getByText(`Dia: ${tarde.dia}`)).toHaveCount(0);

  // Year and semester are taken from the student's first subject on the server, which keeps fixed
  // dates out of the expected bodies.
  const {ano, semestre} = (
    await server.control.get<{ano: number; semestre: number}[]>('233456-4', 'disciplinas')
  )[0];
  const corpo = {
    tpPresenca: null,
    flAtivo: 1,
    flDelete: 0,
    dhDelete: null,
    nrAno: ano,
    nrSemestre: semestre,
    cdCurso: 'HGRAD_ENF',
    cdDisciplina: 'CALC1',
  };
  // The server hands out the number of the booking, so any number passes, in both fields of the
  // PUT.
  const id = expect.any(Number);
  // Comparing the whole array checks number and order as well: one POST, one PUT, one DELETE and
  // no further write.
  expect(await enviados(server)).toEqual([
    ['POST', {...corpo, ofertaAgendamentoItem: noite.item}],
    ['PUT', {...corpo, ofertaAgendamentoItem: tarde.item, id, idOfertaAgendamentoItemAluno: id}],
    ['DELETE', ''],
  ]);
  // Events can reach the server after the screen has settled, hence the polling. The list reports
  // itself three times: when first opened, after the booking and after the move.
  await expect
    .poll(() => eventosDe(server, 'ListagemAgendamentoAulasPraticasComponent'))
    .toEqual([
      'ACESSO A TELA',
      'CLICOU | BOTAO REALIZAR AGENDAMENTO | AGENDAMENTO HIBRIDO',
      'ACESSO A TELA',
      'CLICOU | BOTAO EDITAR AGENDAMENTO | AGENDAMENTO HIBRIDO',
      'ACESSO A TELA',
      'CLICOU | BOTAO CANCELAR AGENDAMENTO | AGENDAMENTO HIBRIDO',
    ]);
  await expect
    .poll(() => eventosDe(server, 'FormularioAgendamentoAulasPraticasScreen'))
    .toEqual([
      'CLICOU | BOTAO SALVAR AGENDAMENTO',
      expect.stringMatching(/^CLICOU \| BOTAO EDITAR AGENDAMENTO \| \d+$/),
    ]);
});

test('a refused booking says why and can be tried again; one whose answer got lost is told by the server', async ({
  page,
  server,
}) => {
  const {dia} = await horario(server, 8011);
  await abrirLista(page);
  await oferta(page, NOVA).click();
  await escolher(page, dia, '08:00 - 10:00');
  // The last seat goes after the hour was chosen. Taken earlier, the form might not offer the hour
  // at all, and the refusal of the POST would go untested.
  await server.control.change('', 'vagasAulasPraticas', {8011: 0});
  await confirmar(page);
  await expect(page.getByText('Ocorreu um erro!')).toBeVisible();
  await expect(page.getByText('Não há mais vagas neste horário.')).toBeVisible();
  // The next failure could bring the same title, so the old message has to be gone before the test
  // continues.
  await expect(page.getByText('Ocorreu um erro!')).toHaveCount(0);

  // With a seat free again, the refusal that follows can come from the fault alone.
  await server.control.change('', 'vagasAulasPraticas', {8011: 1});
  await server.control.fault('postAgendamentoAulasPraticas', {status: 400});
  await confirmar(page);
  await expect(page.getByText('Não foi possível realizar o agendamento')).toBeVisible();
  await expect(page.getByText('Ocorreu um erro!')).toHaveCount(0);

  // The booking is made but its answer doesn't reach the page. The list of bookings fails too, and
  // with `times: null` it keeps failing until the faults are cleared, so the app has no way to
  // find out what happened.
  await perderRecibo(page, /oferta-agendamento-item-aluno$/);
  await server.control.fault('getAgendamentosRealizados', {status: 500, times: null});
  await confirmar(page);
  await expect(page.getByText(/^Não foi possível confirmar se a operação foi concluída/)).toBeVisible();
  await server.control.clearFaults();
  // Reloading asks for the bookings and doesn't book again: the POSTs stay at three, which are the
  // refused one, the failed one and the one whose answer got lost.
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Sucesso!')).toBeVisible();
  await verNaLista(page, dia);
  expect(await server.control.received('postAgendamentoAulasPraticas')).toHaveLength(3);
  // Two bookings were there before, and of the three attempts one was made.
  expect(await server.control.get('233456-4', 'agendamentosAulasPraticas')).toHaveLength(3);
});

test('nobody leaves the form before the answer; after 20 silent seconds its end is told by name', async ({
  page,
  server,
}) => {
  const {dia} = await horario(server, 8011);
  // The clock has to be installed before the page loads, so that the page's timers run on it from
  // the start.
  await page.clock.install();
  await abrirLista(page);
  await oferta(page, NOVA).click();
  await escolher(page, dia, '08:00 - 10:00');
  await server.control.fault('postAgendamentoAulasPraticas', {hold: true});
  await confirmar(page);
  // Escape proves something only while the request is pending, so the test waits until the server
  // has it.
  await expect.poll(() => server.control.received('postAgendamentoAulasPraticas')).toHaveLength(1);
  await pressEscape(page);
  await expect(botao(page, 'Sim, agendar')).toBeVisible();
  // Before this wait Escape leaves the dialog open; after it the same key closes the dialog. The
  // form still refuses a second booking, since the first has no answer yet.
  await outlastHold(page);
  await pressEscape(page);
  await expect(botao(page, 'Sim, agendar')).toHaveCount(0);
  await expect(botao(page, 'Agendar')).toBeDisabled();
  await page.goBack();
  await botao(page, 'Agendamento de Aulas Práticas').click();
  await expect(oferta(page, NOVA)).toBeVisible();

  // The answer arrives when the form is long gone, so the message carries the name of the class it
  // belongs to.
  await server.control.release();
  await expect(page.getByRole('alertdialog', {name: `Sucesso!. ${NOVA}`})).toBeVisible();
  await botao(page, 'OK').click();
  await verNaLista(page, dia);
  await expect(page).toHaveURL(/DisciplinaScreen/);
});

test('a refused cancellation says why, one in doubt doesn’t count as made, and the booking stays', async ({
  page,
  server,
}) => {
  const {dia} = await horario(server, 8031);
  await abrirLista(page);
  // The other booking can no longer be cancelled.
  await expect(page.getByText('agendamento efetuado')).toHaveCount(1);
  await expect(botao(page, 'Cancelar')).toHaveCount(1);
  await botao(page, 'Cancelar').click();
  // The refusal comes with status 200, so the app has to look at `erro` in the body and not at the
  // status alone.
  await server.control.fault('deleteAgendamentoAulaPratica', {
    status: 200,
    body: {erro: true, mensagem: 'O prazo para cancelar acabou.'},
  });
  await botao(page, 'Sim').click();
  await expect(page.getByText('Ocorreu um problema')).toBeVisible();
  await expect(page.getByText('O prazo para cancelar acabou.')).toBeVisible();

  // The cancellation fails and the bookings can't be read either, which leaves its outcome open.
  // The dialog from the first attempt is still there, so "Sim" is tapped again without "Cancelar".
  await server.control.fault('deleteAgendamentoAulaPratica', {status: 500});
  await server.control.fault('getAgendamentosRealizados', {status: 500, times: null});
  await botao(page, 'Sim').click();
  await botao(page, 'Fechar').click();
  await expect(botao(page, 'Sim')).toBeEnabled();
  await expect(page.getByText('Agendamento cancelado!')).toHaveCount(0);
  await botao(page, 'Não').click();
  await expect(botao(page, 'Sim')).toHaveCount(0);
  await expect(page.getByText(`Dia: ${dia}`)).toBeVisible();
});

test('a list that didn’t load says so, also when only the bookings are missing', async ({page, server}) => {
  await server.control.fault('getAgendamentosAulasPraticasDisponiveis', {status: 500});
  // The bookings fail twice and the offers once. The first load therefore shows just the error,
  // the first reload shows the offers beside the error, and the second reload shows both lists.
  await server.control.fault('getAgendamentosRealizados', {times: 2, body: {erro: true}, status: 200});
  await abrirLista(page);
  const falha = page.getByText('Ocorreu um problema ao carregar os dados');
  await expect(falha).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(oferta(page, NOVA)).toBeVisible();
  await expect(falha).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('agendamento efetuado')).toBeVisible();
  await expect(falha).toHaveCount(0);
});
