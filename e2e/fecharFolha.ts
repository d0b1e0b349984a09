import {expect, type Page} from '@playwright/test';

/** Repeats the click, because the app ignores touches for a moment after the sheet has appeared. */
export const fecharFolha = (page: Page, texto: string) =>
  expect(async () => {
    await page.mouse.click(200, 20);
    await expect(page.getByText(texto).filter({visible: true})).toHaveCount(0, {timeout: 2000});
  }).toPass();
