/*
 * Checks the sheet of graded activities on a subject's page: what its cards say, how high it
 * stands and what it shows when there is nothing to list. The tests go straight to the subject by
 * its address, and faults on the server bring about the failing and the slow loads.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {boxOf, expect, tapAsOnPhone, tapTwice, test, touchable} from '../fixtures';

const calculo = {cdShortname: 'CALC1_51_2026', nmDisciplina: 'CÁLCULO I'};

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('the activities tell status and deadline, and one of them opens', async ({page, server}) => {
  await server.control.fault('listarStatusQuestionarios', {status: 500});
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  await page.getByRole('button', {name: 'Atividades Avaliativas'}).click();
  await expect(
    page.getByText('Ocorreu um erro ao carregar as atividades, por favor, tente novamente.'),
  ).toBeVisible();
  await page.getByText('Recarregar').click();

  const cartoes = page.getByRole('button', {name: /SEMANA \d - Atividade/});
  await expect(cartoes).toHaveCount(6);

  await expect(cartoes.first()).toContainText('SEMANA 1 - Entregue - Feedback disponível!');
  await expect(cartoes.nth(2)).toContainText('Valendo 100% da nota até');

  // A double tap must open the activity without a second tap landing on the new screen.
  await tapTwice(cartoes.nth(2));
  await expect(page).toHaveURL(/QuestionarioScreen/);
  await expect(cartoes).toHaveCount(0);
});

test('the sheet of the activities is as high as they need, and takes no touch while it grows', async ({
  page,
  server,
}) => {
  // The top edge of the sheet, measured from the top of the page: the smaller the number, the
  // higher the sheet.
  const topo = async () => (await boxOf(page.getByTestId('sheet-handle'))).y;
  await server.control.fault('listarQuestionarios', {status: 500});
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: calculo}));
  await page.getByRole('button', {name: 'Atividades Avaliativas'}).click();
  await page.getByText('Recarregar').waitFor();
  expect(await topo()).toBeGreaterThan(700);
  // Holding the answer keeps the sheet low until the test is ready to tap.
  await server.control.fault('listarQuestionarios', {hold: true});
  await page.getByText('Recarregar').click();
  await expect(page.getByText('Recarregar')).toHaveCount(0);
  await touchable(page);
  // The release happens inside the tap, so the list arrives and the sheet starts to grow while the
  // finger is still at work.
  await tapAsOnPhone(page, async () => {
    await server.control.release();
    await page.getByRole('dialog').getByTestId('touch-pane').waitFor();
  });
  // The last card must be there before measuring, or the height would be taken too early.
  await page.getByText('SEMANA 6 - Atividade').waitFor();
  expect(await topo()).toBeLessThan(300);
});

test('a subject without activities says so', async ({page}) => {
  await page.goto(screenAddress('DisciplinaScreen', {disciplina: {cdShortname: 'BDADO_51_2026'}}));
  await page.getByRole('button', {name: 'Atividades Avaliativas'}).click();
  await expect(page.getByText('Não há atividades avaliativas no momento.')).toBeVisible();
});
