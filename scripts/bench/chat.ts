import {start} from '../../local-server/start.ts';
import type {Measure} from '../bench.ts';
import {signIn} from '../benchSignIn.ts';
import {webBuild} from '../webBuild.ts';

const STUDENT = '123456-7';
const MESSAGES = 300;
const AIM_MS = 50;
// The median counts, because other work on the machine can slow down a single run.
const RUNS = 3;
const TEXT = 'Professora, refiz a questão 4 e ainda chego a outro resultado. ';

interface Conversa {
  nmDestinatario: string;
  mensagens: object[];
}

const longConversation = Array.from({length: MESSAGES}, (_, index) => {
  const date = Date.now() - (MESSAGES - index) * 3_600_000;
  const text =
    index % 10
      ? `<p>${TEXT.repeat((index % 4) + 1)}</p>`
      : '<ul><li>Derive</li><li>Iguale a zero</li></ul><table><tr><td>x</td><td>1</td></tr></table>';
  return {id: index + 1, text, date, group: date, cdUser: index % 2 ? 'MED001' : STUDENT};
});

declare global {
  var longestFrame: number;
}

/** Runs in the page. */
function watchFrames() {
  globalThis.longestFrame = 0;
  let before: number | undefined;
  const next = (now: number) => {
    if (before) globalThis.longestFrame = Math.max(globalThis.longestFrame, now - before);
    before = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
}

const measure: Measure = async browser => {
  const server = await start({webRoot: webBuild()});
  const conversations = await server.control.get<Conversa[]>(STUDENT, 'conversas');
  const [first, ...others] = conversations;
  await server.control.set(STUDENT, 'conversas', [{...first, mensagens: longConversation}, ...others]);

  const page = await browser.newPage({viewport: {width: 412, height: 892}, locale: 'pt-BR'});
  await page.goto(server.url);
  await signIn(page);
  await page.getByRole('button', {name: 'Mensagens', exact: true}).click();
  await page.getByRole('button', {name: new RegExp(first.nmDestinatario)}).click();
  const field = page.getByPlaceholder('Digite sua mensagem');
  await field.click();
  // Until the messages just outside the visible part of the chat are rendered, too.
  await page.waitForTimeout(2000);

  const longest: number[] = [];
  for (let run = 0; run < RUNS; run++) {
    await field.fill('');
    await page.evaluate(watchFrames);
    await field.pressSequentially(TEXT.repeat(3), {delay: 30});
    longest.push(await page.evaluate(() => globalThis.longestFrame));
  }
  await page.close();
  await server.close();

  const median = Math.round(longest.sort((a, b) => a - b)[Math.floor(RUNS / 2)]);
  return [
    {
      name: `Typing into a chat with ${MESSAGES} messages, longest frame`,
      figure: `${median} ms`,
      aim: `at most ${AIM_MS} ms`,
      met: median <= AIM_MS,
    },
  ];
};

export default measure;
