import type {Page} from '@playwright/test';

/** The app as it is built without the operator's library, which makes mobile data free. */
export const semOperadora = (page: Page) =>
  page.addInitScript(() => {
    const values = {...globalThis.norvelPort?.values, sponsoredData: false};
    globalThis.norvelPort = {...globalThis.norvelPort, values};
  });
