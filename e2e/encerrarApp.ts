import type {Page} from '@playwright/test';

/**
 * Ends the app as Android does while another app is visible. After its next start the app signs the student in again
 * by itself.
 */
export async function encerrarApp(page: Page) {
  await page.evaluate(() => globalThis.norvelPort?.foreground?.(false));
  await page.goto('about:blank');
}
