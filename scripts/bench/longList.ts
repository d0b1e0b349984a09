/*
 * Scrolls the gallery's long list for some seconds and reports the longest time between two
 * animation frames. The scrolling and the timing share one loop in the page, so each length covers
 * the work that one scroll step caused.
 */
import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {webBuild} from '../webBuild.ts';

const SECONDS = 4;
const AIM_MS = 50;

const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.goto(`${server.url}/gallery?page=longLists`);
  await page.getByText('Recarregar').click();
  await page.getByText('Disciplina 1', {exact: true}).waitFor();
  await page.waitForTimeout(1000);

  const frames = await page.evaluate(async milliseconds => {
    const list = [...document.querySelectorAll('div')].find(
      ({scrollHeight, clientHeight}) => scrollHeight > clientHeight * 20,
    );
    if (!list) throw new Error('The page shows no long list');
    const lengths: number[] = [];
    const began = performance.now();
    let before = began;
    while (before - began < milliseconds) {
      // Goes down for about 800 ms of each second and then back: at 850 ms the step is -60, at
      // 1,100 ms the remainder is 100 and the step 60 again.
      const isBack = (before - began) % 1000 > 800;
      list.scrollTop += isBack ? -60 : 60;
      const now = await new Promise<number>(requestAnimationFrame);
      lengths.push(now - before);
      before = now;
    }
    // The first length began at `performance.now()` and not at a frame, so it would measure only
    // part of one.
    return lengths.slice(1);
  }, SECONDS * 1000);
  await page.close();
  await server.close();

  const longest = Math.max(...frames);
  return [
    {
      name: 'Scrolling 1,000 cards, longest frame',
      figure: `${Math.round(longest)} ms of ${frames.length} frames`,
      aim: `at most ${AIM_MS} ms`,
      met: longest <= AIM_MS,
    },
  ];
};

export default measure;
