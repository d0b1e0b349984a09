import {expect, type Page} from '@playwright/test';

export const login = {username: '123456-7', password: 'norvel123'};

/** A class's buttons end with its name, as in "Assistir, Derivadas". */
export const botao = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`^${name}(, |$)`)});

export async function abrirLista(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}

export const tempoDoVideo = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime);

export async function tocaDesde(page: Page, seconds: number) {
  await expect.poll(() => tempoDoVideo(page)).toBeGreaterThan(seconds);
}

export const irPara = (page: Page, seconds: number) =>
  page.evaluate(to => void (document.querySelector('video')!.currentTime = to), seconds);

export async function assistirAteUmMinuto(page: Page) {
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await irPara(page, 60);
  await tocaDesde(page, 62);
  await botao(page, 'Voltar').click();
}

export async function rever(page: Page) {
  await botao(page, 'Aulas Conceituais').click();
  await botao(page, 'Rever').click();
}

/** `hover` waits until nothing covers the player. A closing list of classes would receive the first click. */
export const playerLivre = (page: Page) =>
  page.getByTestId('controles-do-video').hover({position: {x: 20, y: 60}});

/** With fewer steps the movement is faster. */
export async function arrastar(page: Page, x: number, y: number, steps = 10) {
  await playerLivre(page);
  const caixa = (await page.locator('video').boundingBox())!;
  const [deX, deY] = [caixa.x + caixa.width / 4, caixa.y + caixa.height / 4];
  await page.mouse.move(deX, deY);
  await page.mouse.down();
  await page.mouse.move(deX + x, deY + y, {steps});
  await page.mouse.up();
}
