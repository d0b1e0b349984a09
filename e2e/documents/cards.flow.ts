/*
 * Drives the student card and graduate card screens in a browser against a local server that can
 * be told to fail. The first group logs in as a student who has a card, the second as one whose
 * answer holds no pictures. Faults are set before the step that sends the request, and the
 * server's own record shows how many requests really went out.
 */
import type {Page} from '@playwright/test';

import {screenAddress} from '../../App/core/navigation/screenAddress';
import {drag, eventosDe, expect, tapTwice, test} from '../fixtures';

const abrirCarteirinha = (page: Page) => page.goto(screenAddress('CarteirinhaScreen', undefined));
/**
 * The screen shows this same text for a failed request and for an answer without pictures, so both
 * groups share it.
 */
const SEM_CARTEIRINHA =
  'Não foi possível carregar os dados da carteirinha ou você não possui carteirinha no momento';

test.describe('with a card', () => {
  test.use({login: {username: '823456-3', password: 'norvel123'}});

  test('a swipe turns the student card; closing it leaves the screen', async ({page, server}) => {
    // The fault is used up by the first load, which is why 'Recarregar' succeeds without anything
    // being cleared.
    await server.control.fault('getCarteirinha', {status: 500});
    await abrirCarteirinha(page);
    await expect(page.getByText(SEM_CARTEIRINHA)).toBeVisible();
    await page.getByRole('button', {name: 'Recarregar'}).click();
    await expect(page.getByText('ATENÇÃO')).toBeVisible();

    await page.getByRole('button', {name: 'Ver carteirinha'}).click();
    const frente = page.getByRole('img', {name: 'Frente da carteirinha'});
    const verso = page.getByRole('img', {name: 'Verso da carteirinha'});
    await expect(frente).toBeInViewport();
    await expect(page.getByText('Arraste para ver o verso')).toBeInViewport();
    await expect(verso).not.toBeInViewport();
    // The drag starts at x 350 and moves 250 px left to x 100, with y staying at 400.
    await drag(page, [350, 400], [-250, 0]);
    await expect(verso).toBeInViewport();
    await expect(page.getByText('Arraste para ver a frente')).toBeInViewport();
    await expect(frente).not.toBeInViewport();

    // The server sends the picture turned on its side. It is turned back only on a phone held sideways.
    const quadro = verso.locator('..');
    await expect(quadro).toHaveCSS('transform', 'none');
    await page.setViewportSize({width: 892, height: 412});
    // This matrix is a clockwise quarter turn: cos 90° is 0 and sin 90° is 1.
    await expect(quadro).toHaveCSS('transform', 'matrix(0, 1, -1, 0, 0, 0)');
    await expect(page.getByText('Arraste para ver a frente')).toBeInViewport();

    await page.goBack();
    await expect(page.getByText('Acesso rápido')).toBeVisible();
    await expect(page.getByText('ATENÇÃO')).toHaveCount(0);
    // Polled because the event may reach the server late. Opening, turning and closing the card
    // must not add a second access event.
    await expect.poll(() => eventosDe(server, 'CarteirinhaScreen')).toEqual(['ACESSO A TELA']);
  });

  test('two presses issue one graduate card; leaving issues none', async ({page, server}) => {
    const emitir = page.getByRole('button', {name: 'Emitir'});
    const enviados = () => server.control.received('POST /carteirinha_egresso.php');
    await page.goto(screenAddress('CarteirinhaScreenEgresso', undefined));
    await tapTwice(emitir);
    await expect(page.frameLocator('iframe').getByText('ra: 823456-3')).toBeVisible();
    // The position counts from the element's top left corner; without it Playwright would click
    // the centre.
    await page.getByRole('button', {name: 'Dispensar'}).click({position: {x: 200, y: 20}});
    await expect(page.locator('iframe')).toHaveCount(0);
    expect((await enviados()).map(({body}) => body)).toEqual(['ra=823456-3']);

    await emitir.click();
    await page.getByRole('button', {name: 'Voltar'}).click();
    await expect(page.getByText('Acesso rápido')).toBeVisible();
    // A request that must not come cannot be waited for, so a fixed pause gives a late one time to
    // arrive. The count stays at the one from the double press.
    await page.waitForTimeout(1500);
    expect(await enviados()).toHaveLength(1);
  });
});

test.describe('without a card', () => {
  test.use({login: {username: '853456-4', password: 'norvel123'}});

  test('an answer without pictures shows none', async ({page}) => {
    await abrirCarteirinha(page);
    await expect(page.getByText(SEM_CARTEIRINHA)).toBeVisible();
  });
});
