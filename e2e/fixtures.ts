import {test as base, expect, type Locator, type Page} from '@playwright/test';

import type {Evento} from '../local-server/main/account/usageLog';
import {start, type LocalServer} from '../local-server/start';
import {storedSession, type Login} from './storedSession';

export {expect} from '@playwright/test';

interface Fixtures {
  /**
   * The student who is already signed in when the app starts. Set it with `test.use({login: {username, password}})`;
   * without it nobody is signed in.
   */
  login: Login | undefined;
  /** Errors in the browser's console that this test causes on purpose. All others make it fail. */
  allowedErrors: RegExp[];
  server: LocalServer;
}

/** Options for `test.use`: a tablet in place of a phone, and the dark colour scheme in place of the light one. */
export const tablet = {viewport: {width: 1280, height: 800}};
export const dark = {colorScheme: 'dark'} as const;

/**
 * How many times slower the processor is simulated. `NORVEL_SLOWDOWN=4` shows whether tests depend on a fast machine.
 */
const slowdown = Number(process.env.NORVEL_SLOWDOWN ?? 0);

/**
 * How long the app ignores touches after something has appeared on the screen. On a phone it is 400 ms, which would
 * delay nearly every click of a test.
 */
const DOUBLE_TAP_MS = 50;

/**
 * An error that tests ignore. It appears if a test moves the clock ahead while the app is loading a font. A font file
 * that is really missing is reported by another error.
 */
const FONT_TOO_SLOW = /Fetching the font family .* timed out/;

/**
 * The base of all browser tests. Each worker starts its own local server, which also serves the app, and resets it
 * before each test. A test fails if the page reports an error that isn't in `allowedErrors`.
 */
export const test = base.extend<Fixtures, {workerServer: LocalServer}>({
  login: [undefined, {option: true}],
  allowedErrors: [[], {option: true}],
  workerServer: [
    async ({}, run) => {
      const server = await start({webRoot: process.env.NORVEL_WEB_ROOT});
      await run(server);
      await server.close();
    },
    {scope: 'worker'},
  ],
  server: async ({workerServer}, run) => {
    await workerServer.control.reset();
    await run(workerServer);
  },
  baseURL: async ({server}, run) => run(server.url),
  storageState: async ({server, login}, run) => run(login && (await storedSession(server.url, login))),
  page: async ({page, login, allowedErrors}, run) => {
    const errors: string[] = [];
    page.on('pageerror', error => {
      if (!FONT_TOO_SLOW.test(error.message)) errors.push(error.stack ?? String(error));
    });
    page.on('console', message => {
      const [text, {url}] = [message.text(), message.location()];
      if (message.type() === 'error' && !isAnswer(text, url)) errors.push(`${text} (${url})`);
    });
    await page.addInitScript(
      values => {
        globalThis.norvelPort = {
          ...globalThis.norvelPort,
          values: {...globalThis.norvelPort?.values, ...values},
        };
      },
      {credentials: login, doubleTapMs: DOUBLE_TAP_MS},
    );
    await page.addInitScript(endPresses);
    const goBack = page.goBack.bind(page);
    page.goBack = async options => {
      await effectsDone(page);
      return goBack(options);
    };
    if (slowdown) {
      const browser = await page.context().newCDPSession(page);
      await browser.send('Emulation.setCPUThrottlingRate', {rate: slowdown});
    }
    await run(page);
    // Closes other tabs before Playwright takes its screenshot. In a tab with a PDF the screenshot fails only after
    // five seconds.
    for (const tab of page.context().pages()) if (tab !== page) await tab.close();
    const unexpected = errors.filter(text => !allowedErrors.some(allowed => allowed.test(text)));
    if (unexpected.length) throw new Error(`The page reported errors:\n${unexpected.join('\n')}`);
  },
});

/**
 * Runs in the page. The app blocks touches by laying the element "touch-pane" over the screen. If that happens while
 * a mouse button is pressed, the browser loses the click, because the button is released above another element. So
 * this style makes the mouse ignore "touch-pane" as long as the button is pressed.
 */
const endPresses = () =>
  addEventListener('DOMContentLoaded', () => {
    const style = document.createElement('style');
    const pane = '[data-testid=touch-pane]';
    style.textContent = `:root:has(:active):not(:has(${pane}:active)) ${pane} {pointer-events: none !important}`;
    document.head.append(style);
  });

/**
 * Whether a console error only reports that a request was refused or lost, which the app must handle itself. Missing
 * files of the app and addresses that are too long (status 414) do count as errors.
 */
const isAnswer = (text: string, url: string) =>
  text.startsWith('Failed to load resource') &&
  !text.includes('status of 414') &&
  !/\/(_expo|assets)\//.test(url);

/**
 * Lists the calls to functions of the phone. In the browser these functions are replaced by stand-ins that record
 * their calls.
 */
export const readPort = (page: Page) =>
  page.evaluate(() => structuredClone(globalThis.norvelPort?.calls ?? []));

/** The addresses that the app has opened in another app or in the browser, without their host. */
export const linksAbertos = async (page: Page) =>
  (await readPort(page))
    .filter(({port, operation}) => port === 'links' && operation === 'open')
    .map(({args}) => String(args[0]).replace(/^https?:\/\/[^/]+/, ''));

/**
 * Simulates that the student switches to another app and comes back. Two seconds later the app reloads the visible
 * data.
 */
export const sairEVoltar = (page: Page) =>
  page.evaluate(() => [false, true].forEach(flNaFrente => globalThis.norvelPort?.foreground?.(flNaFrente)));

/** Lets the session token expire, as if the app had been open for an hour. */
export async function deixarVencer(page: Page, {control}: LocalServer) {
  await control.expireTokens();
  await page.clock.setFixedTime(Date.now() + 3_600_000);
}

/** The usage events of a screen as texts, oldest first: type, item and content, separated by "|". */
export const eventosDe = async ({control}: LocalServer, tela: string) =>
  (await control.get<Evento[]>('', 'eventos'))
    .filter(({cdTela}) => cdTela === tela)
    .map(({idTipoEvento: {dsTipoEvento}, cdConteudo, cdItemTela}) =>
      [dsTipoEvento, cdItemTela, cdConteudo].filter(value => value !== null).join(' | '),
    );

/**
 * Waits until the effects of everything that has just appeared have run. React runs them a moment after a screen can be
 * seen. Only then do the back button's handlers and the screen's timers exist, and a test is fast enough to go back
 * before that.
 *
 * React's scheduler runs effects when it gets a message from its own `MessageChannel`, so a message that is sent later
 * arrives after them. Five messages are sent one after the other, because an effect can cause another render, which has
 * effects of its own.
 */
const effectsDone = (page: Page) =>
  page.evaluate(async () => {
    const {port1, port2} = new MessageChannel();
    for (let messages = 0; messages < 5; messages++)
      await new Promise(arrived => {
        port1.onmessage = arrived;
        port2.postMessage(undefined);
      });
    port1.close();
  });

/** Presses the phone's back button. Gives false if the app has nothing to go back to. */
export async function phoneBack(page: Page) {
  await effectsDone(page);
  return page.evaluate(() => globalThis.norvelPort?.back?.());
}

/** Waits until a sheet or message has opened, and presses Escape. Before that the key would have no effect on it. */
export async function pressEscape(page: Page) {
  await page.getByRole('dialog').first().waitFor();
  await effectsDone(page);
  await page.keyboard.press('Escape');
}

/**
 * Moves the clock ahead by the 20 seconds for which a student can't leave a screen that is sending something. Resolves
 * when the student can leave, which is when the app bar's buttons are enabled again. Going back earlier has no effect.
 */
export async function outlastHold(page: Page) {
  await effectsDone(page);
  await page.clock.fastForward(20_000);
  await expect(page.getByLabel('Notificações').last()).toBeEnabled();
}

/** Runs in the page. Waits until the element has kept its position for five frames. */
const standStill = async (element: Element | null) => {
  const place = () => JSON.stringify(element?.getBoundingClientRect());
  const frame = () => new Promise(requestAnimationFrame);
  for (let still = 0, before = ''; still < 5; before = place()) {
    await frame();
    still = place() === before ? still + 1 : 0;
  }
};

const setDoubleTap = (page: Page, ms?: number) =>
  page.evaluate(ms => void (globalThis.norvelPort!.values!.doubleTapMs = ms), ms);

/**
 * Runs clicks with the delay of a phone, on which the app ignores touches for 400 ms after something has appeared.
 * Use it if a second click must not press what the first one has opened.
 */
export async function tapAsOnPhone(page: Page, taps: () => Promise<unknown>) {
  await setDoubleTap(page);
  await taps();
  await setDoubleTap(page, DOUBLE_TAP_MS);
}

/**
 * Double-clicks like an impatient user on a phone. With the short delay of the other tests, the second click of
 * `dblclick` could press what the first one has opened.
 */
export const tapTwice = (target: Locator) => tapAsOnPhone(target.page(), () => target.dblclick());

/**
 * Waits until the app no longer blocks touches. Playwright's `click` waits for that by itself, but `page.mouse`
 * doesn't.
 */
export const touchable = (page: Page) => expect(page.getByTestId('touch-pane')).toHaveCount(0);

/**
 * Waits until the element no longer moves and the app accepts touches. Use it before measuring, dragging, or clicking
 * inside a frame, because screens slide in when they open, and Playwright's own waiting doesn't cover these cases.
 */
export async function atRest(locator: Locator) {
  await locator.evaluate(standStill);
  await touchable(locator.page());
}

/** Gives position and size of the element after it has stopped moving. */
export async function boxOf(locator: Locator) {
  await atRest(locator);
  return (await locator.boundingBox())!;
}

export async function drag(page: Page, [x, y]: [number, number], by: [number, number]) {
  await touchable(page);
  const target = await page.evaluateHandle(([x, y]) => document.elementFromPoint(x, y), [x, y] as const);
  await target.evaluate(standStill);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + by[0], y + by[1], {steps: 12});
  await page.mouse.up();
}
