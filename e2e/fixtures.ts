import {test as base, expect, type Locator, type Page} from '@playwright/test';

import type {Evento} from '../local-server/main/account/usageLog';
import {start, type LocalServer} from '../local-server/start';
import {storedSession, type Login} from './storedSession';

export {expect} from '@playwright/test';

interface Fixtures {
  /** Already signed in when the app starts. */
  login: Login | undefined;
  allowedErrors: RegExp[];
  server: LocalServer;
}

export const tablet = {viewport: {width: 1280, height: 800}};
export const dark = {colorScheme: 'dark'} as const;

const slowdown = Number(process.env.NORVEL_SLOWDOWN ?? 0);

/** The app ignores touches this long after a change. A phone's 400 ms would delay nearly every click. */
const DOUBLE_TAP_MS = 50;

/** Appears if a test moves the clock ahead while a font loads. A missing font file causes another error. */
const FONT_TOO_SLOW = /Fetching the font family .* timed out/;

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
    // Playwright's screenshot of a tab with a PDF fails only after five seconds.
    for (const tab of page.context().pages()) if (tab !== page) await tab.close();
    const unexpected = errors.filter(text => !allowedErrors.some(allowed => allowed.test(text)));
    if (unexpected.length) throw new Error(`The page reported errors:\n${unexpected.join('\n')}`);
  },
});

/**
 * The app blocks touches with the element "touch-pane". If it appeared while a mouse button is pressed, the
 * browser would lose the click, so the mouse ignores it until the button is released.
 */
const endPresses = () =>
  addEventListener('DOMContentLoaded', () => {
    const style = document.createElement('style');
    const pane = '[data-testid=touch-pane]';
    style.textContent = `:root:has(:active):not(:has(${pane}:active)) ${pane} {pointer-events: none !important}`;
    document.head.append(style);
  });

/** Refused and lost requests are the app's to handle. Missing app files and too long addresses are faults. */
const isAnswer = (text: string, url: string) =>
  text.startsWith('Failed to load resource') &&
  !text.includes('status of 414') &&
  !/\/(_expo|assets)\//.test(url);

/** The calls to the phone's services, as recorded by the browser's replacements for them. */
export const readPort = (page: Page) =>
  page.evaluate(() => structuredClone(globalThis.norvelPort?.calls ?? []));

export const linksAbertos = async (page: Page) =>
  (await readPort(page))
    .filter(({port, operation}) => port === 'links' && operation === 'open')
    .map(({args}) => String(args[0]).replace(/^https?:\/\/[^/]+/, ''));

/** Two seconds later the app reloads the visible data. */
export const sairEVoltar = (page: Page) =>
  page.evaluate(() => [false, true].forEach(flNaFrente => globalThis.norvelPort?.foreground?.(flNaFrente)));

export async function deixarVencer(page: Page, {control}: LocalServer) {
  await control.expireTokens();
  // The app also compares a token's expiry with the phone's clock.
  await page.clock.setFixedTime(Date.now() + 3_600_000);
}

export const eventosDe = async ({control}: LocalServer, tela: string) =>
  (await control.get<Evento[]>('', 'eventos'))
    .filter(({cdTela}) => cdTela === tela)
    .map(({idTipoEvento: {dsTipoEvento}, cdConteudo, cdItemTela}) =>
      [dsTipoEvento, cdItemTela, cdConteudo].filter(value => value !== null).join(' | '),
    );

/**
 * React runs effects a moment after a screen can be seen, and they add the back button's handlers and the
 * timers. Its scheduler runs them on a message to itself, so a message that is sent later arrives after them.
 * Five messages, because an effect can cause another render with effects of its own.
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

/** Gives false if the app has nothing to go back to. */
export async function phoneBack(page: Page) {
  await effectsDone(page);
  return page.evaluate(() => globalThis.norvelPort?.back?.());
}

/** Waits for the sheet or message to open, because the key has no effect before. */
export async function pressEscape(page: Page) {
  await page.getByRole('dialog').first().waitFor();
  await effectsDone(page);
  await page.keyboard.press('Escape');
}

/** A screen that is sending can't be left for 20 seconds. Then the app bar's buttons are enabled again. */
export async function outlastHold(page: Page) {
  await effectsDone(page);
  await page.clock.fastForward(20_000);
  await expect(page.getByLabel('Notificações').last()).toBeEnabled();
}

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

/** With the short delay of the tests, a second click could press what the first one has opened. */
export async function tapAsOnPhone(page: Page, taps: () => Promise<unknown>) {
  await setDoubleTap(page);
  await taps();
  await setDoubleTap(page, DOUBLE_TAP_MS);
}

export const tapTwice = (target: Locator) => tapAsOnPhone(target.page(), () => target.dblclick());

/** Needed before `page.mouse`: unlike `click`, it doesn't wait until the app accepts touches. */
export const touchable = (page: Page) => expect(page.getByTestId('touch-pane')).toHaveCount(0);

/** Needed before measuring, dragging or clicking in a frame, because a new screen may still be sliding in. */
export async function atRest(locator: Locator) {
  await locator.evaluate(standStill);
  await touchable(locator.page());
}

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
