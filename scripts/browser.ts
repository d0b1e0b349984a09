/*
 * Finds a Chromium or Chrome that really starts, and installs one if there is none or if a quicker
 * one is on offer. `provideBrowser` first searches, then tries apt, then falls back to what it had
 * found, and only at last lets Playwright download a browser. After each installation the search
 * runs again, so a new browser must also prove that it starts.
 */
import {spawnSync} from 'child_process';
import {existsSync} from 'fs';
import path from 'path';

import {chromium} from '@playwright/test';

/** Debian's Chromium without windows, in which the flows take half the time. */
const SHELL = 'chromium-headless-shell';
const names = [
  SHELL,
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

/** An installed browser may still lack a library of the system, and then every flow would fail. */
async function starts(executablePath: string): Promise<boolean> {
  try {
    await (await chromium.launch({executablePath})).close();
    return true;
  } catch {
    return false;
  }
}

async function findBrowser(): Promise<string | undefined> {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  // The order of the names comes before that of the folders: the headless shell in the last folder
  // is tried before a `chromium` in the first.
  const onPath = names.flatMap(name => folders.map(folder => path.join(folder, name)));
  for (const file of [process.env.CHROMIUM_PATH, ...onPath, ...places, chromium.executablePath()])
    if (file && existsSync(file) && (await starts(file))) return file;
}

const run = (command: string, ...args: string[]) => spawnSync(command, args, {stdio: 'inherit'}).status === 0;

/** Waits for another apt-get, because flows may be started in several terminals at the same time. */
function apt(...args: string[]): boolean {
  // With `-n` sudo fails instead of asking for a password, so an unattended run can't hang there.
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '-n'];
  const [command, ...rest] = [...asRoot, 'apt-get', '-qq', '-o', 'DPkg::Lock::Timeout=300', ...args];
  return run(command, ...rest);
}

const isOffered = (name: string) =>
  existsSync('/usr/bin/apt-cache') && spawnSync('apt-cache', ['show', name]).status === 0;

export async function provideBrowser(): Promise<string> {
  const found = await findBrowser();
  const wanted = process.env.CHROMIUM_PATH;
  if (wanted && found !== wanted) console.warn(`${wanted} doesn't start: another one is used.`);
  // Kept without installing: the browser that CHROMIUM_PATH names, the shell itself, or any other
  // where apt doesn't offer the shell.
  if (found && (found === wanted || found.endsWith(SHELL) || !isOffered(SHELL))) return found;
  console.log(`Installing a browser for the flows${found ? `, quicker than ${found}` : ''}.`);
  if (!found && existsSync('/usr/bin/apt-get')) apt('update');
  // `some` stops at the first package that is installed. If neither is, or nothing starts
  // afterwards, the browser found earlier is used, and only without one does Playwright download
  // its own.
  const installed =
    ([SHELL, 'chromium'].some(name => isOffered(name) && apt('install', '-y', name)) &&
      (await findBrowser())) ||
    found ||
    (run('playwright', 'install', 'chromium') && (await findBrowser()));
  if (installed) return installed;
  throw new Error(
    'The browser flows need a Chromium or Chrome that starts, and none could be installed here.\n' +
      `Install one (Debian: sudo apt-get install ${SHELL}) or name it in CHROMIUM_PATH, then start again.`,
  );
}
