import {test as base, type Page} from '@playwright/test';

import {start} from '../local-server/start';

export {expect} from '@playwright/test';

type Server = Awaited<ReturnType<typeof start>>;

interface Options {
  /** Console errors that a flow provokes on purpose. */
  allowedErrors: RegExp[];
}

/** `test.use(tablet)`, `test.use(dark)`; without them a flow runs on a phone in the light scheme. */
export const tablet = {viewport: {width: 1280, height: 800}};
export const dark = {colorScheme: 'dark'} as const;

/**
 * Each worker has a local server of its own, which also serves the page, and each test finds it as new. A test fails
 * on whatever the page reports as an error.
 */
export const test = base.extend<Options & {server: Server}, {workerServer: Server}>({
  allowedErrors: [[], {option: true}],
  workerServer: [
    async ({}, use) => {
      const server = await start({webRoot: process.env.NORVEL_WEB_ROOT});
      await use(server);
      await server.close();
    },
    {scope: 'worker'},
  ],
  server: async ({workerServer}, use) => {
    await workerServer.control.reset();
    await use(workerServer);
  },
  baseURL: async ({server}, use) => use(server.url),
  page: async ({page, allowedErrors}, use) => {
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.stack ?? String(error)));
    page.on('console', message => {
      if (message.type() === 'error' && !isAnswer(message.text(), message.location().url))
        errors.push(message.text());
    });
    await use(page);
    const unexpected = errors.filter(text => !allowedErrors.some(allowed => allowed.test(text)));
    if (unexpected.length) throw new Error(`The page reported errors:\n${unexpected.join('\n')}`);
  },
});

/** The browser reports each refused or lost request; only those for pieces of the page are faults by themselves. */
const isAnswer = (text: string, url: string) =>
  text.startsWith('Failed to load resource') && !/\/(_expo|assets)\//.test(url);

/** What the browser's stand-ins for the phone were asked for. */
export const readPort = (page: Page) =>
  page.evaluate(() => structuredClone(globalThis.norvelPort?.calls ?? []));
