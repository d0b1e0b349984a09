/*
 * Compares the app's start with that of an empty app, by the script loaded and by the time until
 * the first screen is drawn. Each visit uses a new page with a slowed processor and waits for a
 * text that shows that the screen stands. An observer in the page notes that moment in the global
 * `drawnAt`, which the visit then reads together with the resource timings.
 */
import type {Browser} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Figure, Measure} from '../bench.ts';
import {webBuild} from '../webBuild.ts';

const RUNS = 9;
const SLOWER = 4;
const AIM = 1.3;

declare global {
  var drawnAt: number | undefined;
}

/** The transition from the splash screen isn't counted, because it takes the same time on any processor. */
async function visit(browser: Browser, url: string, text: string) {
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.addInitScript(awaited => {
    // Observes the whole document, because the root element doesn't exist yet when this script
    // runs. The time is noted within the page at the change itself, so later polling doesn't add
    // to it.
    new MutationObserver((_, observer) => {
      if (!document.getElementById('root')?.textContent.includes(awaited)) return;
      globalThis.drawnAt = performance.now();
      observer.disconnect();
    }).observe(document, {childList: true, subtree: true});
  }, text);
  const phone = await page.context().newCDPSession(page);
  // Must precede the navigation, or the first scripts would run at full speed.
  await phone.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  await page.goto(url, {waitUntil: 'commit'});
  await page.waitForFunction(() => globalThis.drawnAt);
  const seen = await page.evaluate(() => {
    const time = globalThis.drawnAt ?? 0;
    // Scripts that arrived after the drawing weren't needed for it and are left out. The size is
    // the unpacked one, so compression by the server doesn't change it.
    const scripts = (performance.getEntriesByType('resource') as PerformanceResourceTiming[]).filter(
      entry => entry.initiatorType === 'script' && entry.responseEnd <= time,
    );
    return {time, bytes: scripts.reduce((sum, {decodedBodySize}) => sum + decodedBodySize, 0)};
  });
  await page.close();
  return seen;
}

function beside(name: string, unit: string, app: number, empty: number): Figure {
  // 1,200 ms beside 1,000 ms give 1.20 and meet the aim, while 1,310 ms give 1.31 and miss it.
  const ratio = app / empty;
  return {
    name,
    figure: `${Math.round(app)} ${unit}, empty app with the framework's defaults ${Math.round(empty)} ${unit}: × ${ratio.toFixed(2)}`,
    aim: `at most × ${AIM}`,
    met: ratio <= AIM,
  };
}

const measure: Measure = async browser => {
  const app = await start({webRoot: webBuild()});
  const empty = await start({webRoot: webBuild('scripts/bench/empty/App.tsx')});
  const visits: Record<'app' | 'empty', Awaited<ReturnType<typeof visit>>>[] = [];
  // In turn, so that other work on the machine slows down both.
  for (let run = 0; run < RUNS; run++)
    visits.push({
      app: await visit(browser, app.url, 'Inscreva-se'),
      empty: await visit(browser, empty.url, 'Vazio'),
    });
  await app.close();
  await empty.close();

  // Other work on the machine can only add time.
  const quickest = (which: 'app' | 'empty') => Math.min(...visits.map(pair => pair[which].time));
  // The script sizes come from the first pair of visits alone, the times from the quickest visit
  // of each app.
  const [{app: first, empty: firstEmpty}] = visits;
  return [
    beside('Script before the first screen', 'kB', first.bytes / 1000, firstEmpty.bytes / 1000),
    beside(
      `Until the first screen is drawn, processor ${SLOWER} times slower`,
      'ms',
      quickest('app'),
      quickest('empty'),
    ),
  ];
};

export default measure;
