/*
 * Builds the web app, serves it from a local server and photographs four screens of it in
 * Chromium, then draws them side by side into one WebP picture. The screenshots go as base64 text
 * from `photographScreens` to `frame`, which puts them into a page of its own and returns the
 * bytes to write. The server's clock and the page's clock are both set to NOW, so that the picture
 * doesn't depend on the day it is taken. The steps in `photographScreens` share one page, and each
 * starts from the place in the app where the last one ended.
 */
import {mkdirSync, writeFileSync} from 'fs';
import path from 'path';

import {chromium, type Browser, type Page} from '@playwright/test';

import {cobranca} from '../local-server/main/finance/charges.ts';
import {start, type LocalServer} from '../local-server/start.ts';
import {signIn} from './benchSignIn.ts';
import {provideBrowser} from './browser.ts';
import {webBuild} from './webBuild.ts';

const FILE = 'docs/screens.webp';
const QUALITY = 85;
const SCREEN = {width: 412, height: 800};
/** This student has a profile photo. */
const ACCOUNT = '233456-4';
/** A few days before the event that a notice on the home screen announces. */
const NOW = '2026-04-09T10:20:00-03:00';

/**
 * If several buttons match, the first one is taken: Playwright refuses to click a locator that
 * matches more than one element.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name}).first();

async function photograph(page: Page): Promise<string> {
  // A button looks different under the mouse.
  await page.mouse.move(0, 0);
  // The waits cover different things: requests, the loading sign, then fonts and images. The fixed
  // second at the end is for what none of them reports.
  await page.waitForLoadState('networkidle');
  await page.getByLabel('Carregando').first().waitFor({state: 'hidden'});
  await page.waitForFunction(
    () => document.fonts.status === 'loaded' && [...document.images].every(({complete}) => complete),
  );
  await page.waitForTimeout(1000);
  return (await page.screenshot()).toString('base64');
}

async function backHome(page: Page) {
  await page.goBack();
  await page.getByText('Acesso rápido').waitFor();
}

async function photographScreens(browser: Browser, {url, control}: LocalServer): Promise<string[]> {
  const page = await browser.newPage({
    viewport: SCREEN,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
    reducedMotion: 'reduce',
  });
  // Set before the page loads, so that the app's first look at the date already gives NOW. Timers
  // go on running.
  await page.clock.setFixedTime(NOW);
  await page.goto(url);
  await signIn(page, ACCOUNT.replace('-', ''));
  await page.getByText('Acesso rápido').waitFor();
  const home = await photograph(page);

  await button(page, /^Matriculadas/).click();
  await button(page, /^Cálculo i /).click();
  await page.getByText('Material de Estudo').waitFor();
  const subject = await photograph(page);
  await backHome(page);

  await page.emulateMedia({colorScheme: 'dark'});
  await button(page, 'Mensagens').click();
  await page.getByRole('textbox', {name: 'Buscar por nome'}).waitFor();
  const messages = await photograph(page);
  await backHome(page);

  // The numbers run from 7004 to 7007. The last one, 7004 + 3, is the "#7007" whose appearance
  // shows below that the list has loaded.
  const fees = [35, 66, 96, 127].map((days, index) => cobranca(Date.parse(NOW), 7004 + index, days));
  // Added only now, so that the screens photographed before can't show these charges.
  await control.add(ACCOUNT, 'cobrancas', ...fees);
  await page.emulateMedia({colorScheme: 'light'});
  await button(page, /^Financeiro, /).click();
  await page.getByText('#7007').waitFor();
  const charges = await photograph(page);
  // This is the order in the picture, from left to right. The charges were photographed last but
  // stand third.
  return [home, subject, charges, messages];
}

/** The background is transparent, so that the picture suits light and dark pages. */
async function frame(browser: Browser, screens: string[]): Promise<Buffer> {
  // With its borders a screen measures 424 by 812 pixels. Four of them take 1696 of the 1800 in
  // width, which leaves 104 for the gaps, and the height of 840 leaves 14 above and below.
  const page = await browser.newPage({viewport: {width: 1800, height: SCREEN.height + 40}});
  const images = screens.map(screen => `<img src="data:image/png;base64,${screen}">`);
  await page.setContent(`<style>
    body {margin: 0; height: 100vh; display: flex; justify-content: space-evenly; align-items: center}
    img {border: 6px solid #23272e; border-radius: 36px}
  </style>${images.join('')}`);
  await page.waitForFunction(() => [...document.images].every(({complete}) => complete));
  // Playwright can't save WebP, which takes a third of a PNG's size.
  const tab = await page.context().newCDPSession(page);
  // Must come before the screenshot, which would otherwise have the browser's white background.
  await tab.send('Emulation.setDefaultBackgroundColorOverride', {color: {r: 0, g: 0, b: 0, a: 0}});
  const {data} = await tab.send('Page.captureScreenshot', {format: 'webp', quality: QUALITY});
  return Buffer.from(data, 'base64');
}

const server = await start({webRoot: webBuild()});
await server.control.setClock(NOW);
const browser = await chromium.launch({executablePath: await provideBrowser()});
const picture = await frame(browser, await photographScreens(browser, server));
await browser.close();
await server.close();
mkdirSync(path.dirname(FILE), {recursive: true});
writeFileSync(FILE, picture);
console.log(`${FILE}: ${Math.round(picture.length / 1000)} kB`);
