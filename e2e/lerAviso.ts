import type {Page} from '@playwright/test';

import {expect} from './fixtures';

/** Waits until the message is gone, because the screen below gets no keyboard input before. */
export async function lerAviso(page: Page, titulo: string, texto: string) {
  const cabecalho = page.getByRole('heading', {name: titulo, exact: true});
  await expect(cabecalho).toBeVisible();
  await expect(page.getByText(texto, {exact: true})).toBeVisible();
  await page.getByRole('button', {name: 'Ok', exact: true}).click();
  await expect(cabecalho).toBeHidden();
}
