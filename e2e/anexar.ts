import type {Page} from '@playwright/test';

/** Presses what opens the phone's file chooser, or its camera, and picks this file there. */
export async function anexar(page: Page, botao: string, name: string, mimeType: string, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: botao, exact: true}).click();
  await (await chooser).setFiles({name, mimeType, buffer});
}
