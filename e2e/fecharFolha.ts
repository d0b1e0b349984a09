import {expect, type Page} from '@playwright/test';

/** Closes the sheet with this text by a tap beside it, once it has risen: before, such taps don't count. */
export const fecharFolha = (page: Page, texto: string) =>
  expect(async () => {
    await page.mouse.click(200, 20);
    await expect(page.getByText(texto).filter({visible: true})).toHaveCount(0, {timeout: 2000});
  }).toPass();
