import type {Page} from '@playwright/test';

/** Android may end the app while another one is in front. */
export async function encerrarApp(page: Page) {
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await page.goto('about:blank');
}
