/*
 * Starts the app as it is and as a development build, and tells the two apart by the amber border.
 */
import type {Page} from '@playwright/test';

import {expect, readPort, test} from '../fixtures';

/**
 * Judges by computed style, so the border counts wherever it was set.
 */
const amberBorders = (page: Page) =>
  page.locator('#root div').evaluateAll(
    all =>
      all.filter(one => {
        const {borderTopColor, borderTopWidth} = getComputedStyle(one);
        return borderTopColor === 'rgb(255, 196, 0)' && borderTopWidth === '2px';
      }).length,
  );

test('the app starts, sets up the push service and shows no test border', async ({page}) => {
  await page.goto('/');
  await expect.poll(async () => (await readPort(page)).map(({port}) => port)).toContain('push');
  expect(await amberBorders(page)).toBe(0);
});

test('a build that talks to test systems has an amber border', async ({page}) => {
  // Runs before the page's own scripts, so the app finds the value when it starts.
  await page.addInitScript(() => {
    globalThis.norvelEnvironment = 'development';
  });
  await page.goto('/');
  await expect.poll(() => amberBorders(page)).toBe(1);
});
