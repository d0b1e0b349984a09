import type {Page} from '@playwright/test';

/** Up to the last tap of a sign-in, with the student whom all measures follow. */
export async function fillInLogin(page: Page): Promise<void> {
  await page.getByRole('button', {name: 'Entrar', exact: true}).click();
  await page.locator('#RATextField').fill('1234567');
  await page.locator('#ProximoButton').click();
  await page.locator('#SenhaTextField').fill('norvel123');
}

export async function signIn(page: Page): Promise<void> {
  await fillInLogin(page);
  await page.locator('#EntrarButton').click();
}
