import type {Page} from '@playwright/test';

/** The next post there arrives, its answer doesn't. A browser would send it again when the line broke. */
export const perderRecibo = (page: Page, endereco: RegExp) =>
  page.route(endereco, async route => {
    if (route.request().method() !== 'POST') return route.fallback();
    await route.fetch();
    await route.abort();
    await page.unroute(endereco);
  });
