import {expect, type Page} from '@playwright/test';

/**
 * Closes the sheet that contains this text by clicking beside it. Repeats the click if necessary, because the sheet
 * ignores clicks until its opening animation has ended.
 */
export const fecharFolha = (page: Page, texto: string) =>
  expect(async () => {
    await page.mouse.click(200, 20);
    await expect(page.getByText(texto).filter({visible: true})).toHaveCount(0, {timeout: 2000});
  }).toPass();
