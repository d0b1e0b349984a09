import type {Page} from '@playwright/test';

/** Android ends the app while another one is in sight; its next start signs in again. */
export async function encerrarApp(page: Page) {
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await page.goto('about:blank');
}
