/*
 * Measures what React draws again while an exam's countdown runs. A script put into the page
 * before it loads hears React's commits and adds the text of each redrawn component to the global
 * `redrawn`. That list stays undefined until the exam has settled, so earlier commits leave no
 * trace. The measure then splits the texts into those of the time header, known by its first
 * words, and all others.
 */
import type {Page} from '@playwright/test';

import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {signIn} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const SECONDS = 5;

interface Fiber {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  stateNode: unknown;
}

declare global {
  /** The texts of the components that React has rendered again: of nested ones only the outermost. */
  var redrawn: string[] | undefined;
}

/** Runs in the page. React takes `onCommitFiberRoot` for its developer tools and calls it after each render. */
function watchDrawings() {
  const PERFORMED_WORK = 1;
  // A fiber with another tag, such as that of a DOM element, isn't counted itself: `collect` looks
  // for components inside it.
  const COMPONENTS = [0, 1, 11, 14, 15];

  const textOf = ({stateNode, child}: Fiber): string => {
    if (stateNode instanceof Element) return stateNode.textContent;
    let text = '';
    for (let piece = child; piece; piece = piece.sibling) text += textOf(piece);
    return text;
  };
  const collect = (fiber: Fiber, found: string[]) => {
    // The same fiber as of the render before. One that has just been mounted has none, so new
    // elements are searched no further, while a new component is still found through its parent.
    const before = fiber.alternate;
    // React has skipped this component and everything in it.
    if (!before || fiber.child === before.child) return;
    for (let piece = fiber.child; piece; piece = piece.sibling) {
      const isDrawn = COMPONENTS.includes(piece.tag) && piece.flags & PERFORMED_WORK;
      // A drawn component isn't entered, so one redraw of a parent adds one text, however many
      // components it holds.
      if (isDrawn) found.push(textOf(piece));
      else collect(piece, found);
    }
  };
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: (_: number, {current}: {current: Fiber}) =>
        globalThis.redrawn && collect(current, globalThis.redrawn),
      onCommitFiberUnmount: () => {},
    },
  });
}

async function openExam(page: Page, url: string) {
  await page.goto(url);
  await signIn(page);
  await page.getByRole('button', {name: /^Matriculadas, \d/}).waitFor();
  const item = {idQuestionarioAluno: 7101};
  await page.goto(`${url}/AvaliacaoDigitalScreen?params=${encodeURIComponent(JSON.stringify({item}))}`);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', {name: 'Responder questões', exact: true}).click();
  await page.getByText('Questão 1', {exact: true}).waitFor();
  // The app still loads data and renders screens beneath the exam, which mustn't count as redraws.
  await page.waitForTimeout(4000);
}

const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  // React looks for the hook as it loads, so the hook must be there before the page's own scripts.
  // It is set anew at each navigation, which matters because `openExam` loads two addresses.
  await page.addInitScript(watchDrawings);
  await openExam(page, server.url);
  const redrawn = await page.evaluate(async milliseconds => {
    globalThis.redrawn = [];
    await new Promise(resolve => setTimeout(resolve, milliseconds));
    return globalThis.redrawn;
  }, SECONDS * 1000);
  await page.close();
  await server.close();

  // Five texts that all begin with "Tempo restante" give no others and `seconds` 5. Four are
  // enough as well, because a tick may fall just outside the measured span.
  const others = redrawn.filter(text => !text.startsWith('Tempo restante'));
  const seconds = redrawn.length - others.length;
  return [
    {
      name: `${SECONDS} seconds of an exam's countdown`,
      figure: `time header drawn ${seconds} times, anything else ${others.length} times`,
      aim: 'nothing but the time header',
      met: others.length === 0 && seconds >= SECONDS - 1,
    },
  ];
};

export default measure;
