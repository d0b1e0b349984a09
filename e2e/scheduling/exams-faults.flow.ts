import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import {expect, test} from '../fixtures';
import {perderRecibo} from '../messaging/perderRecibo';

const ALUNO = '123456-7';

test.use({login: {username: ALUNO, password: 'norvel123'}});

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const sees = (page: Page, texto: string | RegExp) => expect(page.getByText(texto).first()).toBeVisible();
const voltar = (page: Page) => page.evaluate(() => globalThis.norvelPort?.back?.());

const ALGORITMOS = 'ALGORITMOS E PROGRAMAÇÃO | CURSANDO';
const algoritmos = (page: Page) =>
  page.locator('div[tabindex="-1"]', {has: page.getByText(ALGORITMOS, {exact: true})}).last();

/** Up to the question, for the first slot of 12 May. */
async function escolher(page: Page) {
  await page.goto(enderecoDaTela('AgendamentoAvaliacaoDigitalScreen'));
  await algoritmos(page).getByRole('button', {name: 'Agendar'}).click();
  await botao(page, /12\/mai/).click();
  await botao(page, 'Agendar').first().click();
  await sees(page, 'Confirmar agendamento');
}

/** Closes the sheets, and goes back to the list. */
async function sairDosDias(page: Page) {
  for (const aberta of ['Confirmar agendamento', 'Horário da avaliação', 'realização da avaliação entre']) {
    await voltar(page);
    await expect(page.getByText(aberta)).toHaveCount(0);
  }
}

const verAgendado = (page: Page) =>
  expect(algoritmos(page)).toContainText('12/05/2026  19:00 - 20:30 (horário local)');

test.beforeEach(({server}) => server.control.setClock('2026-05-05T10:00:00-03:00'));

test('a booking and a cancellation whose answers get lost count', async ({page, server}) => {
  await escolher(page);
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

test('a slot is not booked again while it may be booked already', async ({page, server}) => {
  await escolher(page);
  await perderRecibo(page, /questionario-aluno\/inserir/);
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500, times: 2});
  for (const leituras of [2, 3]) {
    await botao(page, 'Sim').click();
    await expect.poll(() => server.control.received('getAgendamentosAvaliacaoAtivas')).toHaveLength(leituras);
    await sees(page, 'Não foi possível realizar o agendamento');
  }
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento realizado!');
  await verAgendado(page);
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
});

test('when nobody can tell how a request ended, the list shows it as soon as it is back', async ({
  page,
  server,
}) => {
  await escolher(page);
  await perderRecibo(page, /questionario-aluno\/inserir/);
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500});
  await botao(page, 'Sim').click();
  await sees(page, 'Não foi possível realizar o agendamento');
  await sairDosDias(page);
  await verAgendado(page);

  await algoritmos(page).getByRole('button', {name: 'Cancelar'}).click();
  await perderRecibo(page, /questionario-aluno\/cancelar/);
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500, times: null});
  await botao(page, 'Sim').click();
  await sees(page, 'Não foi possível cancelar o agendamento');
  await server.control.clearFaults();
  await botao(page, 'Não').click();
  await expect(algoritmos(page)).toContainText('agendamento cancelado');
});

test('a student who leaves while the booking is on its way finds it on the list', async ({page, server}) => {
  await escolher(page);
  await server.control.fault('postAgendamento', {hold: true});
  await botao(page, 'Sim').click();
  await expect(botao(page, 'Sim')).toHaveAttribute('aria-busy', 'true');
  await sairDosDias(page);
  await server.control.release();
  await sees(page, 'Agendamento realizado!');
  await verAgendado(page);
  expect(await server.control.received('postAgendamento')).toHaveLength(1);
});

test('a booking that ends under another screen leads back to the list once the student returns', async ({
  page,
  server,
}) => {
  await escolher(page);
  await server.control.fault('postAgendamento', {hold: true});
  await botao(page, 'Sim').click();
  for (const aberta of ['Confirmar agendamento', 'Horário da avaliação']) {
    await voltar(page);
    await expect(page.getByText(aberta)).toHaveCount(0);
  }
  await botao(page, 'Notificações').click();
  await expect(page).toHaveURL(/NotificacaoScreen/);
  await server.control.release();
  await sees(page, 'Agendamento realizado!');
  await page.waitForTimeout(1500);
  await expect(page).toHaveURL(/NotificacaoScreen/);
  await botao(page, 'Voltar').click();
  await verAgendado(page);
  await botao(page, 'Voltar').click();
  await expect(page).toHaveURL(/HomeScreen/);
});

test('a paid service that a lost booking has used up is not used for the next one', async ({
  page,
  server,
}) => {
  const exames = await server.control.get<{idQuestionario: number}[]>(ALUNO, 'oportunidades');
  const fisica = exames.filter(({idQuestionario}) => idQuestionario === 930);
  await server.control.set(ALUNO, 'oportunidades', fisica);
  await page.goto(enderecoDaTela('AgendamentoAvaliacaoDigitalScreen'));
  const agendar = async (acao: string, dia: RegExp) => {
    await botao(page, acao).click();
    await botao(page, dia).click();
    await botao(page, 'Agendar').first().click();
    await botao(page, 'Sim').click();
    await botao(page, 'Sim, agendar').click();
  };
  await perderRecibo(page, /questionario-aluno\/inserir/);
  await sees(page, 'FÍSICA GERAL | CURSANDO');
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 500});
  await agendar('Agendar', /12\/mai/);
  await sees(page, 'Não foi possível realizar o agendamento');
  await sairDosDias(page);
  await sees(page, '12/05/2026  19:00 - 20:30 (horário local)');
  await agendar('Editar', /15\/mai/);
  await sees(page, 'Prova substitutiva agendada com sucesso.');
  expect(await server.control.received('gerarServicoProvaSub')).toHaveLength(2);
});

test('records that come odd take no page down', async ({page, server}) => {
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
  const horarios = [
    {idHorario: 1, dtAvaliacao: null, nrVagasDisponiveis: null},
    {idHorario: 2, dtAvaliacao: '2026-05-12', nrVagasDisponiveis: '1', hrInicial: 19, flPodeAgendar: true},
    {idHorario: 3, dtAvaliacao: '2026-05-12', nrVagasDisponiveis: 2, dsIndisponivel: ''},
  ];
  await server.control.fault('getAgendamentosAvaliacaoAtivas', {status: 200, body: exames});
  await server.control.fault('getHistoricoAgendamento', {status: 200, body: [null, {}, {nrAno: 2026}]});
  await server.control.fault('getAgendamentoPolos', {status: 200, body: polos});
  await server.control.fault('getHorariosDisponiveisAgendamentoPolo', {status: 200, body: horarios});
  await page.goto(enderecoDaTela('AgendamentoAvaliacaoDigitalScreen'));
  await sees(page, 'Agendado para');
  await botao(page, 'Agendar').click();
  await expect(botao(page, 'CENTRO')).toBeVisible();
  await botao(page, /^3 vagas 12\/mai/).click();
  await botao(page, 'Agendar').click();
  await sees(page, 'Horário: 19');
  await server.control.fault('postAgendamento', {status: 200, body: {erro: true, mensagem: {codigo: 7}}});
  await botao(page, 'Sim').click();
  await sees(page, 'Não foi possível realizar o agendamento');
});
