/*
 * Reads back the names of files the app opened and the first 900 bytes of a download.
 */
import type {Page} from '@playwright/test';

import {readPort} from './fixtures';

export async function opened(page: Page) {
  const calls = (await readPort(page)).filter(
    ({port, operation}) => port === 'files' && operation === 'open',
  );
  // Keeps what follows the last slash: /a/b/c.pdf becomes c.pdf.
  return calls.map(({args}) => String(args[0]).replace(/^.*\//, ''));
}

export const content = (page: Page, name: string) =>
  page.evaluate(
    path => new TextDecoder('latin1').decode(globalThis.norvelPort?.files?.[path].slice(0, 900)),
    `/storage/emulated/0/Download/${name}`,
  );
