/*
 * Walks from a subject's page to its teaching plans and checks both ways of opening one: a file
 * that is downloaded and a plan that lies on a web page. What was opened is read back from the
 * page's port as JSON text.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, readPort, test} from '../fixtures';

const calculo = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('a teaching plan is downloaded and opened; another lies on a page', async ({page, server}) => {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  await page.getByRole('button', {name: 'Arquivos'}).click();
  await page.getByText('Plano de ensino').click();
  const plano = page.getByRole('button', {name: /Plano de Cálculo I/});
  await expect(plano).toContainText('Período: 1/2026');
  // With `times: null` the fault stays until `clearFaults`, so the first tap must end in the error
  // text and the second can succeed.
  await server.control.fault('GET /files/', {end: 'cut', times: null});
  await plano.click();
  await expect(page.getByText('Falha ao baixar o arquivo.')).toBeVisible();
  await server.control.clearFaults();
  await plano.click();
  await expect
    .poll(async () => JSON.stringify(await readPort(page)))
    .toContain('plano_de_ensino-CALC1_51_2026-2026-1.pdf');

  await page.getByRole('button', {name: /Plano na página do curso/}).click();
  await expect.poll(async () => JSON.stringify(await readPort(page))).toContain('/site/plano');
});
