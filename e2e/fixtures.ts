import {test as base, expect, type Locator, type Page} from '@playwright/test';

import type {Evento} from '../local-server/main/account/usageLog';
import {start, type LocalServer} from '../local-server/start';
import {storedSession, type Login} from './storedSession';

export {expect} from '@playwright/test';

interface Fixtures {
  /** `test.use({login: {username, password}})`: the app starts with this student's stored session. */
  login: Login | undefined;
  /** Console errors that a flow provokes on purpose. */
  allowedErrors: RegExp[];
  server: LocalServer;
}

/** `test.use(tablet)`, `test.use(dark)`; without them a flow runs on a phone in the light scheme. */
export const tablet = {viewport: {width: 1280, height: 800}};
export const dark = {colorScheme: 'dark'} as const;

/** `NORVEL_SLOWDOWN=4` plays a processor that is four times slower: no flow may depend on speed. */
const slowdown = Number(process.env.NORVEL_SLOWDOWN ?? 0);

/** How long what has just appeared takes no touch: on a phone 400 ms, which would hold up nearly every click of a flow. */
const DOUBLE_TAP_MS = 50;

/** A flow's clock can jump while a font is still coming. One that is missing fails as a piece of the page. */
const FONT_TOO_SLOW = /Fetching the font family .* timed out/;

/**
 * Each worker has a local server of its own, which also serves the page, and each test finds it as new. A test fails
 * on whatever the page reports as an error.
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
    if (slowdown) {
      const browser = await page.context().newCDPSession(page);
      await browser.send('Emulation.setCPUThrottlingRate', {rate: slowdown});
    }
    await run(page);
    // A tab with a PDF can't be photographed, and the try takes five seconds.
    for (const tab of page.context().pages()) if (tab !== page) await tab.close();
    const unexpected = errors.filter(text => !allowedErrors.some(allowed => allowed.test(text)));
    if (unexpected.length) throw new Error(`The page reported errors:\n${unexpected.join('\n')}`);
  },
});

/**
 * Runs in the page: on a phone a press belongs to what it began on. The browser would lose it where the pane against
 * second taps comes up before the button is released.
 */
const endPresses = () =>
  addEventListener('DOMContentLoaded', () => {
    const style = document.createElement('style');
    const pane = '[data-testid=touch-pane]';
    style.textContent = `:root:has(:active):not(:has(${pane}:active)) ${pane} {pointer-events: none !important}`;
    document.head.append(style);
  });

/**
 * The browser reports each refused or lost request. Faults by themselves are only those for pieces of the page, and
 * those with an address that is too long.
 */
const isAnswer = (text: string, url: string) =>
  text.startsWith('Failed to load resource') &&
  !text.includes('status of 414') &&
  !/\/(_expo|assets)\//.test(url);

/** What the browser's stand-ins for the phone were asked for. */
export const readPort = (page: Page) =>
  page.evaluate(() => structuredClone(globalThis.norvelPort?.calls ?? []));

/** What opened outside the app: the addresses without their host. */
export const linksAbertos = async (page: Page) =>
  (await readPort(page))
    .filter(({port, operation}) => port === 'links' && operation === 'open')
    .map(({args}) => String(args[0]).replace(/^https?:\/\/[^/]+/, ''));

/** The student goes to another app and comes back. Two seconds later what shows is read again. */
export const sairEVoltar = (page: Page) =>
  page.evaluate(() => [false, true].forEach(flNaFrente => globalThis.norvelPort?.foreground?.(flNaFrente)));

/** The app has lain open until its token has run out. */
export async function deixarVencer(page: Page, {control}: LocalServer) {
  await control.expireTokens();
  await page.clock.setFixedTime(Date.now() + 3_600_000);
}

/** The usage events of a screen, by type, oldest first. */
export const eventosDe = async ({control}: LocalServer, tela: string) =>
  (await control.get<Evento[]>('', 'eventos'))
    .filter(({cdTela}) => cdTela === tela)
    .map(({idTipoEvento: {dsTipoEvento}, cdConteudo, cdItemTela}) =>
      [dsTipoEvento, cdItemTela, cdConteudo].filter(value => value !== null).join(' | '),
    );

/** What lies on top, a sheet or a message, hears the key once it has risen. */
export async function pressEscape(page: Page) {
  await page.getByRole('dialog').first().waitFor();
  await page.keyboard.press('Escape');
}

/** Runs in the page: until the element's place has been the same for five frames. */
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

/** Runs taps of which a later one must miss what the first one opens: that takes no touch for as long as on a phone. */
export async function tapAsOnPhone(page: Page, taps: () => Promise<unknown>) {
  await setDoubleTap(page);
  await taps();
  await setDoubleTap(page, DOUBLE_TAP_MS);
}

/** The quick fingers of somebody on a phone. `dblclick` alone could open something and press it as well. */
export const tapTwice = (target: Locator) => tapAsOnPhone(target.page(), () => target.dblclick());

/** Until touches get through again. Clicks wait for that by themselves; the bare mouse doesn't. */
export const touchable = (page: Page) => expect(page.getByTestId('touch-pane')).toHaveCount(0);

/**
 * Until it has stood still: screens slide in. Playwright scrolls the page about to click what moves, and a measure or a
 * drag that comes too early meets another place; a click into a frame doesn't wait until touches get through.
 */
export async function atRest(locator: Locator) {
  await locator.evaluate(standStill);
  await touchable(locator.page());
}

/** Where it comes to rest. */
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
