import type {Page} from '@playwright/test';

import {expect, phoneBack, readPort, test} from '../fixtures';

test.use({login: {username: '123456-7', password: 'norvel123'}});

const leftApp = async (page: Page) =>
  (await readPort(page)).some(({port, operation}) => port === 'backButton' && operation === 'leaveApp');

test('the back button asks before it leaves the app, and only on the home screen', async ({page}) => {
  await page.goto('/');
  await expect(page.getByText('Acesso rápido')).toBeVisible();

  await phoneBack(page);
  await expect(page.getByText('Deseja realmente minimizar o app?')).toBeVisible();
  await page.getByRole('button', {name: 'Cancelar'}).click();
  await expect(page.getByText('Deseja minimizar?')).toHaveCount(0);
  expect(await leftApp(page)).toBe(false);

  await page.getByRole('button', {name: 'Serviços'}).click();
  await expect(page).toHaveURL(/ServicosScreen/);
  await phoneBack(page);
  await expect(page).toHaveURL(/HomeScreen/);
  await expect(page.getByText('Deseja minimizar?')).toHaveCount(0);

  await phoneBack(page);
  await page.getByRole('button', {name: 'Sim, desejo'}).click();
  expect(await leftApp(page)).toBe(true);
});
