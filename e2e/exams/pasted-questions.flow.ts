/*
 * Checks that the formatting of pasted text survives where questions are shown: a raised 2, a
 * lowered 1, and the £ that the Symbol font draws as ≤. Both tests put `COLADO` into the server
 * before the page opens, and `leComoNoSite` measures the result on the question's page.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {boxOf, expect, test} from '../fixtures';

const aluno = '123456-7';
test.use({login: {username: aluno, password: 'norvel123'}});

/** As a word processor and a web document write it. */
const COLADO =
  '<p>Seja 10<sup><span style="font-size:12pt">2</span></sup> <span style="font-family:Symbol">£</span> ' +
  'x<span style="font-size:0.6em;vertical-align:sub">1</span>.</p>';

async function leComoNoSite(page: Page) {
  // The text content runs together as '102' and 'x1', since raised and lowered characters are
  // still plain digits. Their position has to be measured.
  const texto = page.getByTestId('p').filter({hasText: 'Seja 102 ≤ x1.'});
  const meioDe = async (letras: string) => {
    const {y, height} = await boxOf(texto.getByText(letras, {exact: true}));
    return y + height / 2;
  };
  const linha = await meioDe('Seja 10');
  // y grows downwards: with the middle of the line at 100, the middle of the power must be under
  // 95 and that of the index over 105.
  expect(await meioDe('2')).toBeLessThan(linha - 5);
  expect(await meioDe('1')).toBeGreaterThan(linha + 5);
}

test('a question of an exam shows its powers, indices and signs', async ({page, server}) => {
  await server.control.fault('getEnunciadoQuestao', {status: 200, body: {dsEnunciado: COLADO}});
  await page.goto(screenAddress('AvaliacaoDigitalScreen', {item: {idQuestionarioAluno: 7101}}));
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Responder questões'}).click();
  await leComoNoSite(page);
});

test('a question of a questionnaire shows them, too, also in the list', async ({page, server}) => {
  await server.control.set(aluno, 'questoes', [
    {idQuestionario: 504, idQuestao: 7, ordem: 1, tipo: 'D', descricaoHtml: COLADO, descricaoTexto: COLADO},
  ]);
  await page.goto(
    screenAddress('QuestionarioScreen', {
      questionario: {idQuestionario: 504, tipo: 'Atividade'},
      cdShortname: 'CALC1_51_2026',
    }),
  );
  // In the list the power and the index are Unicode characters within plain text, so no position
  // is measured there.
  await page.getByText('Seja 10² ≤ x₁.').click();
  await leComoNoSite(page);
});
