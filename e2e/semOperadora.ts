import type {Page} from '@playwright/test';

/**
 * Simulates a build of the app without the phone company's library, which makes the app's mobile data free of charge.
 */
export const semOperadora = (page: Page) =>
  page.addInitScript(() => {
    const values = {...globalThis.norvelPort?.values, sponsoredData: false};
    globalThis.norvelPort = {...globalThis.norvelPort, values};
  });
