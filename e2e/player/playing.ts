import {expect, type Page} from '@playwright/test';

export const login = {username: '123456-7', password: 'norvel123'};

/**
 * Finds a button by the beginning of its label. The buttons of a class have the name of the class after it, as in
 * "Assistir, Derivadas".
 */
export const botao = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`^${name}(, |$)`)});

/**
 * Opens a list of classes on the page of the subject "CÁLCULO I". `tile` is the label of the tile that leads to the
 * list.
 */
export async function abrirLista(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}

/** The position of the playing video in seconds, or `undefined` if there is no video. */
export const tempoDoVideo = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime);

export async function tocaDesde(page: Page, seconds: number) {
  await expect.poll(() => tempoDoVideo(page)).toBeGreaterThan(seconds);
}

/** Jumps to this position of the playing video, so that the test needn't wait for it. */
export const irPara = (page: Page, seconds: number) =>
  page.evaluate(to => void (document.querySelector('video')!.currentTime = to), seconds);

/** Plays the first class from the end of its first minute for two seconds, and closes it. */
export async function assistirAteUmMinuto(page: Page) {
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await irPara(page, 60);
  await tocaDesde(page, 62);
  await botao(page, 'Voltar').click();
}

/** Opens the class that was watched before. The page of its subject must be open. */
export async function rever(page: Page) {
  await botao(page, 'Aulas Conceituais').click();
  await botao(page, 'Rever').click();
}

/**
 * Moves the mouse onto the player. Playwright does that only when nothing covers the player any more. After a class
 * was chosen from the list of classes, the closing list still covers it and would receive the first click.
 */
export const playerLivre = (page: Page) =>
  page.getByTestId('controles-do-video').hover({position: {x: 20, y: 60}});

/** Drags the video by `x` and `y` pixels. With fewer steps the movement is faster. */
export async function arrastar(page: Page, x: number, y: number, steps = 10) {
  await playerLivre(page);
  const caixa = (await page.locator('video').boundingBox())!;
  const [deX, deY] = [caixa.x + caixa.width / 4, caixa.y + caixa.height / 4];
  await page.mouse.move(deX, deY);
  await page.mouse.down();
  await page.mouse.move(deX + x, deY + y, {steps});
  await page.mouse.up();
}
