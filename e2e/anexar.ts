/*
 * Attaches a file held in memory through the file chooser that a button of the page opens.
 */
import type {Page} from '@playwright/test';

export async function anexar(page: Page, botao: string, name: string, mimeType: string, buffer: Buffer) {
  // Waiting starts before the click, because an event that fires earlier would be missed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: botao, exact: true}).click();
  await (await chooser).setFiles({name, mimeType, buffer});
}
