import type {Page} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {signIn} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const RUNS = 5;
const DELAY = 600;
/** The milliseconds of the transition to the home screen, each step of which is a redraw. */
const TRANSITION = 500;
const AIM = 1.2;

/** The home screen's longest chain of requests: each one needs the answer of the one before. */
const CHAIN = ['/banner/search/active', '/display/arquivo-banner-app/', '/files/arquivo-banner-app/'];

declare global {
  var drawings: number;
}

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Runs in the page. React calls the hook, which it takes for its developer tools, after each render. */
function countDrawings() {
  globalThis.drawings = 0;
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: () => drawings++,
      onCommitFiberUnmount: () => {},
    },
  });
}

async function openHome(page: Page) {
  await page.getByRole('button', {name: 'Mais opções'}).click();
  await page.getByRole('menuitem', {name: 'Internet Patrocinada'}).click();
  await page.getByRole('button', {name: 'Reportar erro'}).waitFor();
  await page.getByText('Acesso rápido').waitFor({state: 'hidden'});
  return page.evaluate(
    async ({chain, transition}) => {
      // The previous home screen is still in the page, so a new picture must show that the new one is there.
      document.querySelectorAll('img').forEach(image => (image.dataset.before = ''));
      performance.clearResourceTimings();
      const tapped = performance.now();
      [...document.querySelectorAll<HTMLElement>('[role=button], button')]
        .find(one => one.textContent === 'Voltar')
        ?.click();
      setTimeout(() => (drawings = 0), transition);
      const stands = () =>
        document.querySelector('img[src*="arquivo-banner-app"]:not([data-before])') &&
        !document.querySelector('[aria-label="Carregando"]') &&
        [...document.images].every(image => image.complete);
      while (!stands()) await new Promise(requestAnimationFrame);
      const total = performance.now() - tapped;
      const answers = performance.getEntriesByType('resource');
      const longest = (part: string) =>
        Math.max(0, ...answers.filter(({name}) => name.includes(part)).map(({duration}) => duration));
      return {total, sum: chain.reduce((time, part) => time + longest(part), 0), drawings};
    },
    {chain: CHAIN, transition: TRANSITION},
  );
}

/** The home screen can't load faster than its longest chain of requests. */
const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.addInitScript(countDrawings);
  await page.goto(server.url);
  await signIn(page);
  await page.getByText('Acesso rápido').waitFor();
  await server.control.fault('/', {delay: DELAY, times: null});
  const runs: Awaited<ReturnType<typeof openHome>>[] = [];
  let requests: string[] = [];
  for (let run = 0; run < RUNS; run++) {
    const before = (await server.control.received()).length;
    runs.push(await openHome(page));
    // Requests that are still running count, too.
    await page.waitForTimeout(3 * DELAY);
    requests = (await server.control.received())
      .slice(before)
      .map(({verb, path, body}) => `${verb} ${path} ${body}`);
  }
  await page.close();
  await server.close();

  const [total, sum, redraws] = (['total', 'sum', 'drawings'] as const).map(key =>
    median(runs.map(run => run[key])),
  );
  const repeated = requests.length - new Set(requests).size;
  return [
    {
      name: 'Requests of one opening of the home screen',
      figure: `${requests.length}, sent twice: ${repeated}`,
      aim: 'none twice',
      met: repeated === 0,
    },
    {
      name: 'Redraws of that opening',
      figure: `${redraws}`,
      aim: 'at most one a request',
      met: redraws <= requests.length,
    },
    {
      name: `Until all its blocks stand, answers ${DELAY} ms late`,
      figure: `${Math.round(total)} ms, longest chain ${Math.round(sum)} ms: × ${(total / sum).toFixed(2)}`,
      aim: `at most × ${AIM}`,
      met: total / sum <= AIM,
    },
  ];
};

export default measure;
