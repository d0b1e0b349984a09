/*
 * Measures the time from tapping a subject on the home screen until the tiles of its page are
 * there. Each run goes back to the home screen and opens the same subject again, with delayed
 * answers. The clock runs in the page from the click to the first frame that finds the tile "Aulas
 * Conceituais", and the median of all runs is compared with the aim.
 */
import type {Page} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {signIn} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const RUNS = 5;
const DELAY = 100;
const AIM_MS = 500;

async function openSubject(page: Page) {
  await page.getByRole('button', {name: /^Matriculadas, \d/}).click();
  const subject = page.getByRole('button', {name: /^Cálculo i /});
  await subject.waitFor();
  // Until the sheet with the subjects has finished opening.
  await page.waitForTimeout(500);
  // Started before the click and awaited only after it, because the promise waits for that very
  // click. The capture phase hears it before the button's own handler runs.
  const time = page.evaluate(async () => {
    const tapped = await new Promise<number>(resolve =>
      addEventListener('click', () => resolve(performance.now()), {capture: true, once: true}),
    );
    const stands = () =>
      [...document.querySelectorAll('[role=button], button')].some(({textContent}) =>
        textContent?.endsWith('Aulas Conceituais'),
      );
    while (!stands()) await new Promise(requestAnimationFrame);
    return performance.now() - tapped;
  });
  await subject.click();
  return time;
}

const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.goto(server.url);
  await signIn(page);
  // Set only after the sign-in, which isn't measured and needn't be slowed.
  await server.control.fault('/', {delay: DELAY, times: null});
  // The first opening also downloads the script of the subject's page, which a phone has from the start.
  await openSubject(page);
  const times: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await page.getByRole('button', {name: 'Voltar', exact: true}).click();
    // The tiles of the page just left must be gone, or the next run would find them at once and
    // report almost no time.
    await page.getByRole('button', {name: 'Aulas Conceituais', exact: true}).waitFor({state: 'detached'});
    times.push(await openSubject(page));
  }
  await page.close();
  await server.close();

  const median = Math.round(times.sort((a, b) => a - b)[Math.floor(RUNS / 2)]);
  return [
    {
      name: `From a subject on the home screen to its tiles, answers ${DELAY} ms late`,
      figure: `${median} ms`,
      aim: `at most ${AIM_MS} ms`,
      met: median <= AIM_MS,
    },
  ];
};

export default measure;
