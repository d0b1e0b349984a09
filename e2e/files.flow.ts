import type {Page} from '@playwright/test';

import {expect, readPort, test} from './fixtures';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const tap = (page: Page, name: string) => button(page, name).click();
const last = (page: Page) => page.getByTestId('ultimo');

/** The files that were opened, in order, each with what it says. */
const opened = async (page: Page) => {
  const calls = (await readPort(page)).filter(({port, operation}) => port === 'files' && operation === 'open');
  return calls.map(({args}) => String(args[0]).replace(/^.*\//, ''));
};
const content = (page: Page, name: string) =>
  page.evaluate(file => {
    const [, bytes] = Object.entries(globalThis.norvelPort?.files ?? {}).find(([path]) =>
      path.endsWith(`/${file}`),
    ) ?? [undefined, new Uint8Array()];
    return new TextDecoder().decode(bytes.slice(0, 800));
  }, name);

test.describe('downloads', () => {
  test.beforeEach(async ({page}) => {
    await page.goto('/gallery?page=files');
  });

  test('a bank slip arrives and opens; a second tap opens it from the phone', async ({page, server}) => {
    await server.control.fault('GET /boletos/boleto.pdf', {end: 'half'});
    await tap(page, 'Boleto');
    await expect(page.getByText('Download iniciado!')).toBeVisible();
    await expect(page.getByText('Não foi possível efetuar o download.')).toBeVisible();
    await expect(page.getByText('Não foi possível transferir o arquivo')).toBeVisible();
    expect(await opened(page)).toEqual([]);

    await tap(page, 'Boleto');
    await expect(page.getByText('O arquivo foi transferido')).toBeVisible();
    await expect(page.getByText('O arquivo foi transferido')).toHaveCount(0);
    await tap(page, 'Boleto');
    await expect.poll(() => opened(page)).toEqual(['boleto.pdf', 'boleto.pdf']);
    await expect(page.getByText('O arquivo foi transferido')).toHaveCount(0);
    expect(await server.control.received('/boletos/')).toHaveLength(2);
  });
});
