import type {Page} from '@playwright/test';

/**
 * Lets the next POST to this address reach the server, but loses the answer. The server's own fault "lost" doesn't
 * help here, because the browser repeats a request by itself if the connection breaks.
 */
export const perderRecibo = (page: Page, endereco: RegExp) =>
  page.route(endereco, async route => {
    if (route.request().method() !== 'POST') return route.fallback();
    await route.fetch();
    await route.abort();
    await page.unroute(endereco);
  });
