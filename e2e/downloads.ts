import type {Page} from '@playwright/test';

import {readPort} from './fixtures';

/** The names of the files that the app has opened, in their order. */
export async function opened(page: Page) {
  const calls = (await readPort(page)).filter(
    ({port, operation}) => port === 'files' && operation === 'open',
  );
  return calls.map(({args}) => String(args[0]).replace(/^.*\//, ''));
}

/** The first 900 bytes of a file in the phone's Downloads folder, as text. */
export const content = (page: Page, name: string) =>
  page.evaluate(
    path => new TextDecoder('latin1').decode(globalThis.norvelPort?.files?.[path].slice(0, 900)),
    `/storage/emulated/0/Download/${name}`,
  );
