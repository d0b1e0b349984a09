/*
 * Follows the progress sheet of one subject from its totals to its list of activities, and opens
 * one of them. The status of a questionnaire is fetched on tapping, so the test first makes that
 * request fail and then holds two at once to see which activity wins.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, test} from '../fixtures';

const calculo = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('the progress of a subject, up to an activity that opens', async ({page, server}) => {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  // Kept as a function because the failure below closes the sheet, and the way in has to be taken
  // again.
  const abrir = async () => {
    await page.getByRole('button', {name: /CÁLCULO I/}).click();
    await page.getByText('Acompanhamento', {exact: true}).click();
  };
  await abrir();
  await expect(page.getByText('Concluídos: 3')).toBeVisible();
  await expect(page.getByText('60% concluído')).toBeVisible();
  await page.getByRole('tab', {name: 'Atividades'}).click();

  const pendente = page.getByRole('button', {name: /Atividade Semana 3/});
  await expect(pendente).toContainText('Nota: Não liberado');
  await expect(pendente).toContainText('Status: Pendente');

  await server.control.fault('listarStatusQuestionarios', {status: 500});
  await pendente.click();
  await expect(page.getByText('Não foi possível carregar o status do questionário.')).toBeVisible();
  await expect(pendente).toHaveCount(0);

  await abrir();
  await page.getByRole('tab', {name: 'Atividades'}).click();
  // Both status requests are held, so two taps are pending together. After the release the last
  // one tapped, week 3, must be the one that opens.
  await server.control.fault('listarStatusQuestionarios', {hold: true, times: 2});
  await page.getByRole('button', {name: /Atividade Semana 2/}).click();
  await pendente.click();
  await server.control.release();
  await expect(page).toHaveURL(/QuestionarioScreen/);
  await expect(page.getByText('SEMANA 3: limites e derivadas')).toBeVisible();
});
