import type {Page} from '@playwright/test';

import {expect, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const botao = (page: Page, name: string) => page.getByRole('button', {name, exact: true});

async function abrir(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}
const foto = (page: Page, nome: string) => page.screenshot({path: `/tmp/player2/${nome}.png`});

test('look', async ({page, server}) => {
  await abrir(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await page.waitForTimeout(2500);
  await foto(page, '1-expandido');
  await page.waitForTimeout(5000);
  await foto(page, '2-sem-controles');
  await page.evaluate(() => globalThis.norvelPort!.back!());
  await page.waitForTimeout(500);
  await foto(page, '3-mini');
  await botao(page, 'Expandir').click();
  await page.waitForTimeout(500);
  await botao(page, 'Voltar').last().click();
  await page.waitForTimeout(500);
  await foto(page, '4-fechado');
  console.log(await server.control.get('123456-7', 'posicoesDeAulas'));
  await botao(page, 'Aulas Extras').click();
  await botao(page, 'Assistir').nth(1).click();
  await page.waitForTimeout(1500);
  await foto(page, '5-espera');
});
