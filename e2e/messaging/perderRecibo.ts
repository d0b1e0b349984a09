import type {Page} from '@playwright/test';

/**
 * Lets the next POST to this address reach the server, but loses the answer. The local server can break the
 * connection, too, but the browser would then repeat the request by itself.
 */
export const perderRecibo = (page: Page, endereco: RegExp) =>
  page.route(endereco, async route => {
    if (route.request().method() !== 'POST') return route.fallback();
    await route.fetch();
    await route.abort();
    await page.unroute(endereco);
  });
