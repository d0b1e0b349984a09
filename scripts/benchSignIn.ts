import type {Page} from '@playwright/test';

/** Up to the last tap of a sign-in, by default with the student whom all measures follow. */
export async function fillInLogin(page: Page, ra = '1234567'): Promise<void> {
  await page.getByRole('button', {name: 'Entrar', exact: true}).click();
  await page.locator('#RATextField').fill(ra);
  await page.locator('#ProximoButton').click();
  await page.locator('#SenhaTextField').fill('norvel123');
}

export async function signIn(page: Page, ra?: string): Promise<void> {
  await fillInLogin(page, ra);
  await page.locator('#EntrarButton').click();
}
