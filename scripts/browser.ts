import {spawnSync} from 'child_process';
import {existsSync} from 'fs';
import path from 'path';

import {chromium} from '@playwright/test';

const names = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
];
const places = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];

/** The browser for flows and measurements: CHROMIUM_PATH, the machine's own, or one that Playwright has installed. */
export function findBrowser(): string | undefined {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = names.flatMap(name => folders.map(folder => path.join(folder, name)));
  const all = [process.env.CHROMIUM_PATH, ...onPath, ...places, chromium.executablePath()];
  return all.find(file => file && existsSync(file));
}

const run = (command: string, ...args: string[]) => spawnSync(command, args, {stdio: 'inherit'}).status === 0;

/** Installs a browser where none is found; throws a text that says what to do where it can't. */
export function provideBrowser(): string {
  const found = findBrowser();
  if (found) return found;
  console.log('No Chromium or Chrome found: installing one.');
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const apt = (...args: string[]) => {
    const [command, ...rest] = [...asRoot, 'apt-get', '-qq', ...args];
    return run(command, ...rest);
  };
  const installed =
    (existsSync('/usr/bin/apt-get') && apt('update') && apt('install', '-y', 'chromium') && findBrowser()) ||
    (run('playwright', 'install', 'chromium') && findBrowser());
  if (installed) return installed;
  throw new Error(
    'The browser flows need Chromium or Chrome, and it could not be installed here.\n' +
      'Install one (Debian: sudo apt-get install chromium) or name it in CHROMIUM_PATH, then start again.',
  );
}
