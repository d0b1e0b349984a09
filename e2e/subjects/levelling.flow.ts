/*
 * Checks that the pages of a levelling subject open in a frame inside the app and that going back
 * returns to their list.
 */
import {screenAddress} from '../../App/core/navigation/screenAddress';
import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

test('a levelling subject opens its pages inside the app, and leads back to their list', async ({page}) => {
  const disciplina = {
    cdShortname: 'NIVMAT_MDL_51',
    nmDisciplina: 'NIVELAMENTO DE MATEMÁTICA',
    dsDisciplina: 'NIVELAMENTO DE MATEMÁTICA',
    dsCaminhoTemplate: 'template-nivelamento-matematica',
  };
  await page.goto(screenAddress('DisciplinaScreen', {disciplina}));
  await page.getByRole('button', {name: 'Avaliação Formativa', exact: true}).click();
  // The second round also proves the way back, since its item can be tapped only from the list.
  for (const [item, titulo] of [
    ['PRÉ-TESTE', 'Nivelamento de matemática: pré-teste'],
    ['QUIZ U04', 'Nivelamento de matemática: quiz'],
  ]) {
    await page.getByText(item, {exact: true}).click();
    await expect(page.frameLocator('iframe').getByRole('heading', {name: titulo})).toBeVisible();
    // Several buttons may be called "Voltar"; the last one belongs to the page opened on top.
    await page.getByRole('button', {name: 'Voltar', exact: true}).last().click();
  }
  await expect(page.getByText('PRÉ-TESTE', {exact: true})).toBeVisible();
});
