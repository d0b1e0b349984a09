/*
 * Bundles the browser vault by itself and runs it on an otherwise empty page, to check what it
 * gives back and what it leaves in the browser storage.
 */
import type {Page} from '@playwright/test';
import {buildSync} from 'esbuild';

import type {vault as Vault} from '../../App/core/platform/storage/vault';
import {expect, test} from '../fixtures';

declare const port: {vault: typeof Vault};

/**
 * The iife bundle puts its exports on the global port, which the declaration above describes.
 */
const [{text: script}] = buildSync({
  entryPoints: ['App/core/platform/storage/vault.web.ts'],
  bundle: true,
  write: false,
  format: 'iife',
  globalName: 'port',
}).outputFiles;

async function openVault(page: Page) {
  // Serves a blank page, so the vault has a real origin for its storage without the app running
  // beside it.
  await page.route('**/vault', route =>
    route.fulfill({contentType: 'text/html', body: '<title>vault</title>'}),
  );
  await page.goto('/vault');
  await page.addScriptTag({content: script});
}

test('the stored login survives a reload and nobody can read it in the browser storage', async ({page}) => {
  await openVault(page);
  const read = await page.evaluate(async () => {
    // Neither set is awaited: get has to wait for both, and the second must change the password
    // without losing the username.
    void port.vault.set({username: '123456-7', password: 'segredo'});
    void port.vault.set({password: 'outro segredo'});
    return port.vault.get();
  });
  expect(read).toEqual({username: '123456-7', password: 'outro segredo'});

  await openVault(page);
  expect(await page.evaluate(() => port.vault.get())).toEqual(read);

  const stored = await page.evaluate(async () => {
    const opening = indexedDB.open('norvel');
    await new Promise(resolve => (opening.onsuccess = resolve));
    const entries = opening.result.transaction('vault').objectStore('vault').getAll();
    await new Promise(resolve => (entries.onsuccess = resolve));
    const key = entries.result.find(entry => entry instanceof CryptoKey);
    const sealed = entries.result.find(entry => !(entry instanceof CryptoKey));
    return {
      extractable: key?.extractable,
      text: new TextDecoder().decode(sealed.data) + JSON.stringify({...localStorage, ...sessionStorage}),
    };
  });
  expect(stored.extractable).toBe(false);
  // Both passwords contain this word, so one check covers the two.
  expect(stored.text).not.toContain('segredo');
});
