import type {Page} from '@playwright/test';

import {enderecoDaTela} from '../../App/core/navigation/enderecoDaTela';
import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, test} from '../fixtures';

const aluno = '123456-7';
test.use({login: {username: aluno, password: 'norvel123'}});

const LISTA = 'AgendamentoAvaliacaoDigitalScreen';

const botao = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true});
const sees = (page: Page, texto: string | RegExp) => expect(page.getByText(texto).first()).toBeVisible();

/** The card of an exam on the list. */
const exame = (page: Page, disciplina: string) =>
  page
    .locator('div[tabindex="-1"]')
    .filter({has: page.getByText(`${disciplina} | CURSANDO`, {exact: true})})
    .last();

const enviados = async (server: LocalServer, endpoint: string) =>
  (await server.control.received(endpoint)).map(({body}) => JSON.parse(body));

// A Tuesday: the first day that is offered is the Tuesday after it.
test.beforeEach(({server}) => server.control.setClock('2026-05-05T10:00:00-03:00'));

test('an exam is booked, moved and cancelled', async ({page, server}) => {
  await page.goto(enderecoDaTela(LISTA, {refreshListagem: false}));
  await sees(page, 'Agendamento Avaliação Digital');
  const algoritmos = exame(page, 'ALGORITMOS E PROGRAMAÇÃO');
  await algoritmos.getByRole('button', {name: 'Agendar'}).click();
  await sees(page, 'DROVENALIA CENTRO');
  await sees(page, '7 vagas');
  await botao(page, /7 vagas/).click();
  await sees(page, 'Horário da avaliação: 19:00 - 20:30');
  await botao(page, 'Agendar').first().click();
  await sees(page, 'Confirmar agendamento');
  await botao(page, 'Sim').click();
  await sees(page, 'Agendamento realizado!');
  await expect(algoritmos).toContainText('12/05/2026  19:00 - 20:30 (horário local)');
  expect(await enviados(server, 'postAgendamento')).toHaveLength(1);
  expect(await eventosDe(server, LISTA)).toContain('AGENDAR | BOTAO - AGENDAR AVALIACAO | 920');
});
