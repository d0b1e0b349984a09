/*
 * Measures how smoothly the class player follows a finger while a long list of classes lies
 * beneath it. The server is first told to answer with a made-up list, then a class is opened and a
 * recorder of frame lengths starts in the page. Touches sent over the DevTools protocol drag the
 * player while the recorder runs, until a mark on the body ends it. The longest frame decides the
 * result.
 */
import type {CDPSession, Page} from '@playwright/test';

import {abrirLista, botao} from '../../e2e/player/playing.ts';
import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {signIn} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const CLASSES = 100;
const AIM_MS = 50;
const MOVES = 60;

const arquivoItemList = Array.from({length: CLASSES}, (_, id) => ({
  id: id + 1,
  descricaoArquivo: `Aula ${id + 1}`,
  arquivoItemTipoList: [{nomeArquivo: `aula-${id + 1}.mp4`, tipo: {codigo: 2}}],
}));

async function openClass(page: Page) {
  await page.goto('/');
  await signIn(page);
  await page.getByRole('button', {name: /^Matriculadas, \d/}).waitFor();
  await abrirLista(page, 'Aulas Conceituais');
  await botao(page, 'Assistir').first().click();
  await page.getByText('reproduzindo').waitFor();
  // Until the list of classes over the video has closed and all animations have ended.
  await botao(page, 'Dispensar').waitFor({state: 'detached'});
  await page.waitForTimeout(1000);
}

/** The distances are measured downwards from the point first touched. */
async function drag(finger: CDPSession, page: Page, ...distances: number[]) {
  const [x, y] = [100, 120];
  await finger.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x, y}]});
  // Where the finger stands after the last finished stretch, relative to the first touch. It stays
  // down between the stretches, so all distances belong to one gesture.
  let from = 0;
  for (const to of distances) {
    for (let move = 1; move <= MOVES; move++) {
      // On the way from 320 to 0, move 30 of 60 puts the finger at 120 + 320 - 160 = 280.
      const touchPoints = [{x, y: y + from + ((to - from) * move) / MOVES}];
      await finger.send('Input.dispatchTouchEvent', {type: 'touchMove', touchPoints});
      // One move a frame. Without this wait several moves could fall into the same frame and the
      // drag would be over sooner.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    from = to;
  }
  await finger.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const body = [{avaDownload: 1, cdLegenda: 'SEM1', arquivoItemList}];
  // Must come before the page asks for the classes, or the list would have the server's usual
  // content.
  await server.control.fault('getAulasConceituais', {status: 200, body, times: null});
  const page = await browser.newPage({
    baseURL: server.url,
    viewport: {width: 412, height: 892},
    hasTouch: true,
    locale: 'pt-BR',
  });
  await openClass(page);
  const finger = await page.context().newCDPSession(page);

  // Left running on purpose: awaiting it here would never end, since the mark that stops the loop
  // is set only after the drag.
  const frames = page.evaluate(async () => {
    const lengths: number[] = [];
    let before = await new Promise<number>(requestAnimationFrame);
    while (!document.body.dataset.done) {
      const now = await new Promise<number>(requestAnimationFrame);
      lengths.push(now - before);
      before = now;
    }
    return lengths;
  });
  await drag(finger, page, 320, 0, 320);
  await botao(page, 'Expandir').click();
  await page.getByText('reproduzindo').waitFor();
  await page.waitForTimeout(500);
  // Ends the recorder's loop at its next frame, after the player has had time to expand, so that
  // this transition is measured too.
  await page.evaluate(() => (document.body.dataset.done = 'true'));
  const lengths = await frames;
  await page.close();
  await server.close();

  const longest = Math.max(...lengths);
  return [
    {
      name: `Drawing the class player down and back over ${CLASSES} classes, longest frame`,
      figure: `${Math.round(longest)} ms of ${lengths.length} frames`,
      aim: `at most ${AIM_MS} ms`,
      met: longest <= AIM_MS,
    },
  ];
};

export default measure;
