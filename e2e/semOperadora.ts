/*
 * Sets `sponsoredData` to false before the page's scripts run, keeping the other values.
 */
import type {Page} from '@playwright/test';

export const semOperadora = (page: Page) =>
  page.addInitScript(() => {
    const values = {...globalThis.norvelPort?.values, sponsoredData: false};
    globalThis.norvelPort = {...globalThis.norvelPort, values};
  });
