/*
 * Checks what the app gets from the phone: the position and the opening of a printed page. The
 * position is allowed by the settings for the whole file, and the first test withdraws that
 * halfway.
 */
import {expect, readPort, test} from '../fixtures';

test.use({geolocation: {latitude: -27.5, longitude: -48.5}, permissions: ['geolocation']});

test('the phone tells its position, but not against the will of the student', async ({page, context}) => {
  await page.goto('/gallery?page=phone');
  const place = page.getByTestId('lugar');
  await page.getByRole('button', {name: 'Localizar'}).click();
  await expect(place).toHaveText('-27.5, -48.5');
  // The page stays open, so the next click must replace the position already shown.
  await context.clearPermissions();
  await page.getByRole('button', {name: 'Localizar'}).click();
  await expect(place).toHaveText('Sem posição');
});

test('a printed page opens, and a second one does not take its place', async ({page, context}) => {
  await page.goto('/gallery?page=phone');
  for (let time = 0; time < 2; time++) {
    const opened = context.waitForEvent('page');
    await page.getByRole('button', {name: 'Imprimir'}).click();
    await expect((await opened).getByRole('heading')).toHaveText('Comprovante de finalização');
  }
  // Keeps the first argument of each pdf call, the path; the second needs a name of its own.
  const written = (await readPort(page)).filter(({port}) => port === 'pdf').map(({args}) => args[0]);
  expect(written).toEqual([
    '/storage/emulated/0/Documents/comprovante.pdf',
    '/storage/emulated/0/Documents/comprovante (1).pdf',
  ]);
});
