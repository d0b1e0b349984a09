import type {Page} from '@playwright/test';

import {expect} from './fixtures';

/**
 * Checks title and text of a message, closes it with "Ok" and waits until it is gone. While it is open, the screen
 * below gets no keyboard input.
 */
export async function lerAviso(page: Page, titulo: string, texto: string) {
  const cabecalho = page.getByRole('heading', {name: titulo, exact: true});
  await expect(cabecalho).toBeVisible();
  await expect(page.getByText(texto, {exact: true})).toBeVisible();
  await page.getByRole('button', {name: 'Ok', exact: true}).click();
  await expect(cabecalho).toBeHidden();
}
