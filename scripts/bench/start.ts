import type {Browser} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Figure, Measure} from '../bench.ts';
import {webBuild} from '../webBuild.ts';

const RUNS = 5;
const SLOWER = 4;
const AIM = 1.3;
const SPLASH = 'Aguarde...';

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Bytes of script and milliseconds until the page shows its first screen, on a first visit. */
async function firstScreen(browser: Browser, webRoot: string) {
  const server = await start({webRoot});
  const runs = [];
  for (let run = 0; run < RUNS; run++) {
    const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
    const scripts: Promise<number>[] = [];
    page.on('response', answer => {
      if (answer.request().resourceType() === 'script')
        scripts.push(answer.body().then(({length}) => length));
    });
    const phone = await page.context().newCDPSession(page);
    await phone.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
    await page.goto(server.url, {waitUntil: 'commit'});
    const shown = await page.waitForFunction(splash => {
      const text = document.getElementById('root')?.textContent;
      return text && !text.includes(splash) && performance.now();
    }, SPLASH);
    const bytes = (await Promise.all(scripts)).reduce((sum, length) => sum + length, 0);
    runs.push({bytes, time: Number(await shown.jsonValue())});
    await page.close();
  }
  await server.close();
  return {bytes: median(runs.map(({bytes}) => bytes)), time: median(runs.map(({time}) => time))};
}

function beside(name: string, unit: string, app: number, empty: number): Figure {
  const ratio = app / empty;
  return {
    name,
    figure: `${Math.round(app)} ${unit}, empty app ${Math.round(empty)} ${unit}: × ${ratio.toFixed(2)}`,
    aim: `at most × ${AIM}`,
    met: ratio <= AIM,
  };
}

/** The app beside an empty one with the same navigation and component kit, however many screens the app has. */
const measure: Measure = async browser => {
  const app = await firstScreen(browser, webBuild());
  const empty = await firstScreen(browser, webBuild('scripts/bench/empty/App.tsx'));
  return [
    beside('Script before the first screen', 'kB', app.bytes / 1000, empty.bytes / 1000),
    beside(`Time to the first screen, processor ${SLOWER} times slower`, 'ms', app.time, empty.time),
  ];
};

export default measure;
