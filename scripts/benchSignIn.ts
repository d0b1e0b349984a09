/*
 * Signs in through the login form, in two functions so that a caller can start its clock before
 * the last press; `signIn` ends with that press and doesn't wait for the home screen.
 */
import type {Page} from '@playwright/test';

/** Leaves pressing the last button, "Entrar", to the caller. */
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
