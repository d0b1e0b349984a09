/*
 * Compares the time from pressing "Entrar" to the home screen with the time of the requests that
 * must follow one another. Each run signs out and in again on the same page while answers are
 * delayed, and takes both numbers from the page's own clock and resource timings. The ratio of the
 * two medians decides whether the aim is met.
 */
import type {Page} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {fillInLogin} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const RUNS = 5;
const DELAY = 100;
const AIM = 1.2;

/** Parts of addresses. Each step needs the answer of the one before, and sends its requests together. */
const STEPS = [['/token/create'], ['/usuario/usuarios/'], ['/usuario/info-login', '/usuario-regra']];

/**
 * Sorts the given array in place, which does no harm to the fresh ones from `map`. Of five values
 * it takes index 2.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

async function signOut(page: Page) {
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Sair'}).click();
}

async function signIn(page: Page) {
  await fillInLogin(page);
  // Not awaited here, because the promise resolves only with the click further down. The listener
  // must be in place before that click, and clearing the timings leaves only this sign-in's
  // requests for the sum.
  const tapped = page.evaluate(() => {
    performance.clearResourceTimings();
    return new Promise<number>(resolve =>
      addEventListener('click', () => resolve(performance.now()), {capture: true, once: true}),
    );
  });
  await page.locator('#EntrarButton').click();
  // The condition's value is the page's time when the home screen was seen, so the way back to
  // this process isn't measured.
  const home = await page.waitForFunction(
    () => document.querySelector('[aria-label="Dados pessoais"]') && performance.now(),
  );
  const total = Number(await home.jsonValue()) - (await tapped);
  const sum = await page.evaluate(steps => {
    const answers = performance.getEntriesByType('resource');
    const duration = (part: string) => answers.find(({name}) => name.includes(part))?.duration ?? 0;
    // Requests of one step run side by side, so only the slowest counts: 110, then 120, then 105
    // beside 130 make 360 ms. A part without a request adds 0.
    return steps.reduce((time, parts) => time + Math.max(...parts.map(duration)), 0);
  }, STEPS);
  return {total, sum};
}

/** A sign-in can't be faster than the requests that wait for each other's answers. */
const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.goto(server.url);
  await server.control.fault('/', {delay: DELAY, times: null});
  // The first sign-in also downloads the home screen's script, which a phone has from the start.
  await signIn(page);
  const runs = [];
  for (let run = 0; run < RUNS; run++) {
    await signOut(page);
    runs.push(await signIn(page));
  }
  await page.close();
  await server.close();

  const total = median(runs.map(run => run.total));
  const sum = median(runs.map(run => run.sum));
  return [
    {
      name: `From "Entrar" to the home screen, answers ${DELAY} ms late`,
      figure: `${Math.round(total)} ms, steps in a row ${Math.round(sum)} ms: × ${(total / sum).toFixed(2)}`,
      aim: `at most × ${AIM}`,
      met: total / sum <= AIM,
    },
  ];
};

export default measure;
