import type {Page} from '@playwright/test';

/**
 * Types the login name and the password. After that only the last button, "Entrar", has to be pressed. By default the
 * login is that of the student whose data the measurements use.
 */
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
