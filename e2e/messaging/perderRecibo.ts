import type {Page} from '@playwright/test';

/** If the local server broke the connection instead, the browser would repeat the request by itself. */
export const perderRecibo = (page: Page, endereco: RegExp) =>
  page.route(endereco, async route => {
    if (route.request().method() !== 'POST') return route.fallback();
    await route.fetch();
    await route.abort();
    await page.unroute(endereco);
  });
