/*
 * Takes the entrance exam of an enrolment from its start page to the result, with three questions
 * of three options each. The helper responder answers from the first question on, and the recorded
 * requests show how many attempts were made and which answers were sent. The other tests disturb
 * this path with failed, held or empty answers and with leaving halfway. The rule behind them is
 * that attempts do not overlap and that an exam already handed in is not thrown away.
 */
import type {Page} from '@playwright/test';

import type {LocalServer} from '../../local-server/start';
import {eventosDe, expect, pressEscape, readPort, tapTwice, test} from '../fixtures';
import {abrirEtapas} from './passos';

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const questao = (page: Page, numero: number) => expect(page.getByText(`questão ${numero}/3`)).toBeVisible();
/**
 * Gives the parsed bodies of the requests to an endpoint. A request without a body keeps its empty
 * value, which JSON.parse could not read.
 */
const pedidos = async ({control}: LocalServer, endpoint: string) =>
  (await control.received(endpoint)).map(({body}) => body && JSON.parse(body));

/**
 * Takes one zero-based option per question, beginning at question 1. With 1, 0, 0 it picks the
 * second option, then the first twice. The last button reads Concluir, as the other questions are
 * answered by then.
 */
async function responder(page: Page, ...posicoes: number[]) {
  for (const [numero, posicao] of posicoes.entries()) {
    await questao(page, numero + 1);
    const nome = numero === posicoes.length - 1 ? 'Concluir' : 'Responder';
    await expect(botao(page, nome)).toBeDisabled();
    await page.getByRole('radio').nth(posicao).click();
    await botao(page, nome).click();
  }
}

test('an exam failed, repeated and passed, whose result is lost at first', async ({page, server}) => {
  await abrirEtapas(page, server);
  await tapTwice(botao(page, 'Fazer vestibular'));
  await expect(
    page.getByText('MARIA, para mandar bem na sua prova do curso Administração, temos algumas informações'),
  ).toBeVisible();
  await expect(page.getByText('• A prova tem 3 questões objetivas;')).toBeVisible();
  await botao(page, 'Iniciar prova').click();
  await responder(page, 1, 0, 0);
  await expect(
    page.getByText(
      'Ops! Infelizmente você não atingiu a nota mínima necessária para passar no vestibular que são de 20 pontos, ou 20% da prova!',
    ),
  ).toBeVisible();
  await tapTwice(botao(page, 'Tentar novamente'));
  await questao(page, 1);
  // The new attempt must not carry over choices from the failed one.
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(0);
  // One request per attempt, although both buttons that start one were tapped twice.
  expect(await pedidos(server, 'criarQuestionario')).toHaveLength(2);
  await page.getByText('ver meu progresso').click();
  await expect(botao(page, 'Questão 2, não respondida')).toBeVisible();
  await pressEscape(page);

  await server.control.fault('getResultado', {status: 500});
  await responder(page, 0, 1, 2);
  await expect(page.getByText('Ocorreu um erro ao carregar as informações.')).toBeVisible();
  // A result that could not be loaded must not read as a failed exam.
  await expect(page.getByText('Ops!')).toBeHidden();
  await server.control.fault('getResultado', {status: 200, body: {}});
  await botao(page, 'Recarregar').click();
  // The failed attempt asked once, the second attempt got the error, and this reload got the empty
  // body. Waiting for the third request keeps the next tap from falling into the same load.
  await expect.poll(() => server.control.received('getResultado')).toHaveLength(3);
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Parabéns, MARIA!')).toBeVisible();

  expect(await server.control.received('removerProvaAnterior')).toHaveLength(2);
  expect(await pedidos(server, 'criarQuestionario')).toEqual(
    Array(2).fill({candidato: 880201, concurso: 'VEST2026'}),
  );
  expect(await pedidos(server, 'postResposta')).toEqual(
    [9012, 9021, 9031, 9011, 9022, 9033].map(idAlternativa => ({
      idQuestao: Math.floor(idAlternativa / 10),
      idAlternativa,
    })),
  );
  await botao(page, 'Continuar').click();
  await expect(page.getByText('Vestibular realizado')).toBeVisible();
  await expect(botao(page, 'Boleto')).toBeEnabled();

  await expect
    .poll(() => eventosDe(server, 'CaptacaoAcompanhamentoFinalizarMatriculaScreen'))
    .toEqual(['CLICOU']);
  const eventos = (await readPort(page)).filter(({port}) => port === 'analytics');
  expect(eventos.map(({args}) => args)).toContainEqual([
    'entrance_examination',
    {
      currency: 'BRL',
      number: 880201,
      admission_type: 'VESTIBULAR',
      items: [
        {
          item_id: 'EGRAD_ADM',
          item_name: 'ADMINISTRAÇÃO',
          item_brand: 'VESTIBULAR',
          item_variant: 'EGRAD',
          item_category: 'GRADUAÇÃO',
          item_category3: 'MARINGÁ - PR',
          item_category4: 'MARINGÁ - PR',
          item_category5: 'PR',
        },
      ],
    },
  ]);
});

test('what fails on the way can be tried again, and nobody leaves by mistake', async ({page, server}) => {
  // An empty list of questions has to count as a failure, even with a success status.
  await server.control.fault('getListaQuestoes', {status: 200, body: []});
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await tapTwice(botao(page, 'Recarregar'));
  await botao(page, 'Iniciar prova').click();
  expect(await pedidos(server, 'criarQuestionario')).toHaveLength(2);

  await questao(page, 1);
  await page.getByRole('radio').nth(2).click();
  // The options of question 1 are already on screen, so this error hits those of question 2.
  await server.control.fault('getAlternativas', {status: 500});
  // Both a server error and a success status with erro in the body are refusals. The question must
  // stay, ready to be answered again.
  for (const recusa of [{status: 500}, {status: 200, body: {erro: true}}]) {
    await server.control.fault('postResposta', recusa);
    const antes = (await server.control.received('postResposta')).length;
    await botao(page, 'Responder').click();
    // Without waiting for the request, the checks below could pass before the answer was even
    // sent.
    await expect.poll(() => server.control.received('postResposta')).toHaveLength(antes + 1);
    await expect(botao(page, 'Responder')).toBeEnabled();
    await questao(page, 1);
  }

  await server.control.fault('postResposta', {hold: true});
  await botao(page, 'Responder').click();
  // While an answer is on its way the choice is locked, so the third option must stay checked.
  await page.getByRole('radio').nth(0).click();
  await expect(page.getByRole('radio').nth(2)).toBeChecked();
  await server.control.release();

  await questao(page, 2);
  await expect(page.getByText('Ocorreu um erro ao carregar as informações.')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByRole('radio')).toHaveCount(3);

  await page.goBack();
  await questao(page, 1);
  await expect(page.getByRole('radio').nth(2)).toBeChecked();
  // From question 2, going back led to question 1. From there it would leave the exam, so the app
  // asks first.
  await page.goBack();
  await expect(page.getByText('Deseja realmente sair do vestibular?')).toBeVisible();
  await botao(page, 'Cancelar').click();
  await questao(page, 1);
  await botao(page, 'Sair').click();
  await botao(page, 'Sim, desejo').click();
  await expect(page.getByText('questão 1/3')).toBeHidden();
  await expect(botao(page, 'Fazer vestibular')).toBeVisible();
});

test('no question waits for the answer of another one', async ({page, server}) => {
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await botao(page, 'Iniciar prova').click();
  // Holds only the first answer, that of question 1. Those of questions 2 and 3 go through.
  await server.control.fault('postResposta', {hold: true});
  await page.getByRole('radio').nth(0).click();
  await botao(page, 'Responder').click();
  await page.getByText('ver meu progresso').click();
  await botao(page, 'Questão 2, não respondida').click();
  await pressEscape(page);
  for (const numero of [2, 3]) {
    await questao(page, numero);
    await page
      .getByRole('radio')
      .nth(numero - 1)
      .click();
    // Even question 3 shows Responder here, because question 1 has no confirmed answer yet.
    await botao(page, 'Responder').click();
  }
  await questao(page, 1);
  await expect(botao(page, 'Concluir')).toBeDisabled();
  await server.control.release();
  // The arrival of the held answer completes the exam without another tap, and question 1 is not
  // sent twice.
  await expect(page.getByText('Parabéns, MARIA!')).toBeVisible();
  expect(await server.control.received('postResposta')).toHaveLength(3);
});

test('an exam left while it is made, and opened again, makes its attempts one after the other', async ({
  page,
  server,
}) => {
  await abrirEtapas(page, server);
  await server.control.fault('removerProvaAnterior', {hold: true});
  await botao(page, 'Fazer vestibular').click();
  // The first attempt must have begun before the page is left, or there would be nothing to
  // overlap with.
  await expect.poll(() => server.control.received('removerProvaAnterior')).toHaveLength(1);
  await page.goBack();
  await botao(page, 'Sim, desejo').click();
  await botao(page, 'Fazer vestibular').click();
  await server.control.release();
  await expect(botao(page, 'Iniciar prova')).toBeVisible();
  const chamadas = await server.control.received('/vestibular-diagnostico');
  // The second DELETE comes after the first attempt's GET. Interleaved, it could remove an exam
  // that was just being made.
  expect(chamadas.map(({verb}) => verb).join(' ')).toBe('DELETE POST GET DELETE POST GET');
});

test('an exam that is handed in is never discarded: its result comes also after a restart', async ({
  page,
  server,
}) => {
  const discarded = async () => (await server.control.received('removerProvaAnterior')).length;
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await botao(page, 'Iniciar prova').click();
  // Holds the result, so the exam is handed in but its outcome is unknown when the steps are
  // opened again.
  await server.control.fault('getResultado', {hold: true});
  await responder(page, 0, 1, 2);
  await expect.poll(() => server.control.received('getResultado')).toHaveLength(1);

  // The university's record doesn't show yet that the exam was passed.
  await server.control.fault('getDadosVestibular', {
    status: 200,
    body: {0: {flVestibular: '1', flAprovado: '0'}, numRows: 1},
    times: null,
  });
  await server.control.fault('getResultado', {status: 500});
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await expect(page.getByText('Ocorreu um erro ao carregar as informações.')).toBeVisible();
  await botao(page, 'Recarregar').click();
  await expect(page.getByText('Parabéns, MARIA!')).toBeVisible();
  await server.control.release();
  // The one removal belongs to the start of the exam. Opening it again asked for the result
  // instead.
  expect(await discarded()).toBe(1);

  // A 404 means that there is no result to wait for, so a new attempt may begin and removes the
  // previous one.
  await server.control.fault('getResultado', {status: 404});
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await expect(botao(page, 'Iniciar prova')).toBeVisible();
  expect(await discarded()).toBe(2);
});

test('an exam left while its last answers are on their way is not begun anew', async ({page, server}) => {
  await abrirEtapas(page, server);
  await botao(page, 'Fazer vestibular').click();
  await botao(page, 'Iniciar prova').click();
  await server.control.fault('getResultado', {hold: true});
  await responder(page, 0, 1, 2);
  await expect.poll(() => server.control.received('getResultado')).toHaveLength(1);
  await botao(page, 'Sair').click();
  await botao(page, 'Sim, desejo').click();
  // With the result pending, the exam cannot be opened again. Once it arrives, the step is marked
  // as done without a visit to the exam.
  await expect(botao(page, 'Fazer vestibular')).toBeDisabled();
  await server.control.release();
  await expect(page.getByText('Vestibular realizado')).toBeVisible();
});
