/*
 * Checks that a failed list of questionnaires can be loaded again, then opens one with scores and
 * one that has none yet.
 */
import {expect, test} from '../fixtures';
import {abrirEntrada, ALUNA} from './passos';

test.use({login: {username: ALUNA, password: 'norvel123'}});

test("the supervisor's scores, and a questionnaire that waits for them", async ({page, server}) => {
  await server.control.fault('getListaQuestionariosAvaliativos', {status: 500});
  await abrirEntrada(page, /ESTÁGIO SUPERVISIONADO II/, /Questionário Avaliativo/);
  await expect(page.getByText('Ocorreu um erro ao buscar os questionários')).toBeVisible();
  await page.getByRole('button', {name: 'Recarregar'}).click();

  await page.getByText('Avaliação do primeiro bimestre').click();
  await expect(page.getByText('Confira aqui a avaliação sobre seu progresso.')).toBeVisible();
  // Without exact, 'Nota 1' would also match 'Nota 10', and Playwright rejects a locator with two
  // matches here.
  for (const nota of ['Nota 10', 'Nota 1', 'Sem nota'])
    await expect(page.getByLabel(nota, {exact: true})).toBeVisible();

  await page.getByText('Voltar').click();
  await page.getByText('Avaliação final').click();
  await expect(
    page.getByText(
      'Sem avaliações no momento, assim que forem preenchidas pelo supervisor, será constado aqui.',
    ),
  ).toBeVisible();
  // The failed request and the reload make two. Opening a questionnaire and going back must not
  // ask for the list again.
  expect(await server.control.received('getListaQuestionariosAvaliativos')).toHaveLength(2);
});
