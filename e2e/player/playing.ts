import {expect, type Page} from '@playwright/test';

export const login = {username: '123456-7', password: 'norvel123'};

/** Those of a class name it after what they do. */
export const botao = (page: Page, name: string) =>
  page.getByRole('button', {name: new RegExp(`^${name}(, |$)`)});

/** Opens a list of classes on the page of "CÁLCULO I". */
export async function abrirLista(page: Page, tile: string) {
  const disciplina = {
    cdShortname: 'CALC1_51_2026',
    nmDisciplina: 'CÁLCULO I',
    dsCaminhoTemplate: 'template-1',
  };
  await page.goto(`/DisciplinaScreen?params=${encodeURIComponent(JSON.stringify({disciplina}))}`);
  await botao(page, tile).click();
}

/** In seconds; nothing while there is no video. */
export const tempoDoVideo = (page: Page) => page.evaluate(() => document.querySelector('video')?.currentTime);

export async function tocaDesde(page: Page, seconds: number) {
  await expect.poll(() => tempoDoVideo(page)).toBeGreaterThan(seconds);
}

/** Moves the playing class, so that nobody has to watch it. */
export const irPara = (page: Page, seconds: number) =>
  page.evaluate(to => void (document.querySelector('video')!.currentTime = to), seconds);

/** Watches the first class for its first minute, and closes it. */
export async function assistirAteUmMinuto(page: Page) {
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await tocaDesde(page, 0);
  await irPara(page, 60);
  await tocaDesde(page, 62);
  await botao(page, 'Voltar').click();
}

/** Opens the class that was watched before, from the page of its subject. */
export async function rever(page: Page) {
  await botao(page, 'Aulas Conceituais').click();
  await botao(page, 'Rever').click();
}

/** The list in which the class was chosen closes over the player, and would take the first touch. */
export const playerLivre = (page: Page) =>
  page.getByTestId('controles-do-video').hover({position: {x: 20, y: 60}});

/** Draws the video, in whichever size it is; the quicker, the fewer steps. */
export async function arrastar(page: Page, x: number, y: number, steps = 10) {
  await playerLivre(page);
  const caixa = (await page.locator('video').boundingBox())!;
  const [deX, deY] = [caixa.x + caixa.width / 4, caixa.y + caixa.height / 4];
  await page.mouse.move(deX, deY);
  await page.mouse.down();
  await page.mouse.move(deX + x, deY + y, {steps});
  await page.mouse.up();
}
