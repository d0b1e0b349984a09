/*
 * Opens dialogs in a real browser and checks how they stack, close and fit the window. Tests that
 * look at an open sheet go through one locator for the dialog role, and an assertion on its text
 * fails if several dialogs match, so it also proves that a single layer is exposed. Sheets are
 * closed by dragging the handle or by the phone's back button, and a count of zero shows that none
 * is left. Other tests measure edges after a change of window or insets, and the last follows a
 * picked picture until it is shown.
 */
import type {Page} from '@playwright/test';

import {noticePicture} from '../../local-server/pictures';
import {expect, phoneBack, test} from '../fixtures';

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const sheet = (page: Page) => page.getByRole('dialog');

async function dragDown(page: Page) {
  const handle = sheet(page).getByTestId('sheet-handle');
  await handle.hover();
  await page.mouse.down();
  // The steps send moves in between, so the sheet sees a drag that goes on and not one jump.
  await page.mouse.move(206, 880, {steps: 8});
  await page.mouse.up();
}

test('a question that was dragged away leaves nothing behind', async ({page}) => {
  await page.goto('/gallery?page=messages');
  await button(page, 'Pergunta').click();
  // Full visibility means that the sheet has come up far enough for its handle to be dragged.
  await expect(sheet(page).getByRole('button', {name: 'Excluir'})).toBeInViewport({ratio: 1});
  await dragDown(page);
  await expect(sheet(page)).toHaveCount(0);

  // Opened without a reload, so a leftover of the dragged question would still be on the page.
  await button(page, 'Um botão').click();
  await expect(sheet(page).getByRole('heading')).toHaveText('SUCESSO!');
  // A list demands exactly this many buttons in this order; one more from the question would fail.
  await expect(sheet(page).getByRole('button')).toHaveText(['OK', '']);
});

test('a message lies over a sheet over a sheet; the back button takes one after the other', async ({
  page,
}) => {
  await page.goto('/gallery?page=messages');
  await button(page, 'Abrir a folha').click();
  await button(page, 'Abrir outra folha').click();
  await button(page, 'Perguntar nesta').click();
  // Three layers are open here, but the covered ones must be hidden from the accessibility tree,
  // or the locator would match more than one dialog.
  await expect(sheet(page)).toContainText('Deseja remover o aliado?');
  await phoneBack(page);
  await expect(sheet(page)).toContainText('Perguntar nesta');
  await phoneBack(page);
  await expect(sheet(page)).toContainText('Perguntar aqui');
  await phoneBack(page);
  await expect(sheet(page)).toHaveCount(0);
});

test("the phone's button leads from the detail in a sheet to its master, then out of the sheet", async ({
  page,
}) => {
  await page.goto('/');
  await button(page, 'Entrar').click();
  await sheet(page).getByLabel('CPF ou R.A.').fill('1234567');
  await button(page, 'Próximo').click();
  await expect(sheet(page)).toContainText('Agora sua senha...');
  // The first press only goes back a step inside the sheet; the second one closes it.
  await phoneBack(page);
  await expect(sheet(page)).toContainText('Digite seu CPF ou R.A.');
  await phoneBack(page);
  await expect(sheet(page)).toHaveCount(0);
});

test('a sheet follows the window when the phone is turned', async ({page}) => {
  await page.goto('/gallery?page=sheets');
  await button(page, 'Lista longa').click();
  // Gives the share of the window below the handle's top edge, to one decimal. With a height of
  // 892 and the edge at 268 that is 624 / 892 = 0.6996, so 0.7.
  const part = async () => {
    const {height} = page.viewportSize()!;
    const edge = (await sheet(page).getByTestId('sheet-handle').boundingBox())!.y;
    return Math.round(((height - edge) / height) * 10) / 10;
  };
  await expect.poll(part).toBe(0.7);
  // A sheet that kept 624 pixels would be taller than this window, so the same share proves that
  // its height is worked out anew.
  await page.setViewportSize({width: 892, height: 412});
  await expect.poll(part).toBe(0.7);
});

test("a sheet keeps its last button clear of the phone's own bar", async ({page, context}) => {
  // The insets are set through the DevTools protocol, which needs a Chromium browser, and before
  // the page is opened.
  const phone = await context.newCDPSession(page);
  await phone.send('Emulation.setSafeAreaInsetsOverride', {insets: {top: 40, bottom: 48}});
  await page.goto('/gallery?page=sheets');
  await button(page, 'Formulário').click();
  const lowerEdge = async () => {
    const box = await button(page, 'Fechar').boundingBox();
    return box && box.y + box.height;
  };
  // The button must end at 844 or higher up: one at 790 with a height of 48 ends at 838 and
  // passes.
  await expect.poll(lowerEdge).toBeLessThanOrEqual(892 - 48);
});

test.describe('signed in', () => {
  test.use({login: {username: '123456-7', password: 'norvel123'}});

  test('a chosen picture is cut to 300 × 400 and becomes the photo', async ({page}) => {
    await page.goto('/gallery?page=avatar');
    await button(page, 'Editar a foto').click();
    // Waiting starts before the click, since an event that fires earlier would be missed.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Escolher uma foto').click();
    await (await chooser).setFiles({name: 'eu.png', mimeType: 'image/png', buffer: noticePicture('nova')});
    await expect(sheet(page)).toHaveCount(0);

    const photo = page.locator('img[src*="/files/"]');
    // The other one is in the app bar of the home screen below.
    await expect(photo).toHaveCount(2);
    // The natural size is that of the image file, so scaling by style alone could not pass.
    expect(
      await photo.last().evaluate((img: HTMLImageElement) => [img.naturalWidth, img.naturalHeight]),
    ).toEqual([300, 400]);
  });
});
