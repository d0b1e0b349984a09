import type {Page} from '@playwright/test';

import {expect, test} from '../fixtures';
import {abrirLista, arrastar, botao, irPara, login, playerLivre, tempoDoVideo, tocaDesde} from './playing';

test.use({login});

const ritmo = (page: Page) => page.evaluate(() => document.querySelector('video')?.playbackRate);
const voltar = (page: Page) => page.evaluate(() => globalThis.norvelPort!.back!());

/** The controls disappear by themselves, and a tap on the video shows them again. */
async function controle(page: Page, name: string) {
  await expect(async () => {
    if (!(await botao(page, name).isVisible())) await page.locator('video').click({position: {x: 40, y: 60}});
    await expect(botao(page, name)).toBeVisible({timeout: 1000});
  }).toPass();
  return botao(page, name);
}

async function assistir(page: Page, posicao = 0) {
  await botao(page, 'Assistir').nth(posicao).click();
  await tocaDesde(page, 0);
}

test('a chosen speed holds for the next class too, until the player closes', async ({page}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page);
  await (await controle(page, 'Mais opções')).click();
  await botao(page, 'Velocidade • Normal').click();
  await page.getByRole('radio', {name: '1.5x', exact: true}).click();
  await expect(botao(page, 'Velocidade • 1.5x')).toBeVisible();
  expect(await ritmo(page)).toBe(1.5);

  await expect(page.getByRole('radio')).toHaveCount(0);
  await voltar(page);
  await assistir(page);
  expect(await ritmo(page)).toBe(1.5);

  await botao(page, 'Voltar').click();
  await botao(page, 'Aulas Conceituais').click();
  await assistir(page);
  expect(await ritmo(page)).toBe(1);
  await (await controle(page, 'Mais opções')).click();
  await expect(botao(page, 'Velocidade • Normal')).toBeVisible();
});

test('a class that ends in the mini-player comes forward and can be watched again', async ({page}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page, 2);
  await arrastar(page, 0, 200);
  await expect(botao(page, 'Expandir')).toBeVisible();
  await expect(page.getByText('Assistir novamente')).toBeVisible();
  await expect(page.getByRole('heading', {name: /^Derivadas/})).toBeVisible();

  await page.getByText('Assistir novamente').click();
  await expect.poll(() => tempoDoVideo(page)).toBeLessThan(3);
  await tocaDesde(page, 0.5);
});

test('a finger on the slider moves the class, not the player', async ({page}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page);
  await irPara(page, 100);
  await controle(page, 'Pausar');
  await playerLivre(page);
  const {x, y, width, height} = (await page.getByLabel('Posição do vídeo').boundingBox())!;
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number, down: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{x: x + width * part, y: y + height / 2 + down}],
    });
  await touch('touchStart', 0.8, 0);
  for (let step = 1; step <= 10; step++) await touch('touchMove', 0.8 - step * 0.03, step * 15);
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});

  await expect(page.getByText('Próximos')).toBeVisible();
  await expect.poll(() => tempoDoVideo(page)).toBeLessThan(75);
  expect(await tempoDoVideo(page)).toBeGreaterThan(45);
});

test('an entry of the menu opens over the class, which goes on small; a menu that is only closed changes nothing', async ({
  page,
  server,
}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page);
  await botao(page, 'Abrir menu').click();
  await voltar(page);
  await expect(page.getByText('Próximos')).toBeVisible();

  await botao(page, 'Abrir menu').click();
  await botao(page, 'Notas').first().click();
  await expect(page).toHaveURL(/NotasScreen/);
  await expect(botao(page, 'Expandir')).toBeVisible();
  await expect(page.getByRole('heading', {name: 'Próximos'})).toHaveCount(0);

  await botao(page, 'Expandir').click();
  await botao(page, 'curti').click();
  await expect(botao(page, 'curti')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('Próximos')).toBeVisible();
  // Once for the subject's list of classes, and once for the list under the video.
  expect(await server.control.received('getAulasConceituais')).toHaveLength(2);
});

test('what a headset or the notification does with a class counts: its place, and its pause', async ({
  page,
  server,
}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page);
  await irPara(page, 101);
  await tocaDesde(page, 102);
  await irPara(page, 20);
  await page.evaluate(() => document.querySelector('video')?.pause());
  await botao(page, 'Reproduzir').click();
  await tocaDesde(page, 20.5);
  await botao(page, 'Voltar').click();
  await expect
    .poll(() => server.control.get('123456-7', 'posicoesDeAulas'))
    .toMatchObject([{dsTempoFim: expect.stringMatching(/^00:00:2/)}]);
});

test('a class that comes slowly shows that it loads, and no failure before', async ({page, server}) => {
  await page.addInitScript(() => {
    const seen = () => document.body?.textContent.includes('Aula inacessível') && (document.title = 'falhou');
    new MutationObserver(seen).observe(document, {childList: true, subtree: true, characterData: true});
  });
  await abrirLista(page, 'Aulas Conceituais');
  await server.control.fault('GET /conceituais/video/', {hold: true});
  await botao(page, 'Assistir').first().click();
  await expect(page.locator('video')).toBeAttached();
  // Longer than the controls stay visible while a class plays.
  await page.waitForTimeout(6000);
  await expect(page.getByTestId('controles-do-video').getByRole('progressbar')).toBeVisible();
  await server.control.release();
  await tocaDesde(page, 0);
  await expect(page).not.toHaveTitle('falhou');
});

test('one quick pull makes the player small', async ({page}) => {
  await abrirLista(page, 'Aulas Conceituais');
  await assistir(page);
  await arrastar(page, 0, 200, 2);
  await expect(botao(page, 'Expandir')).toBeVisible();
});
