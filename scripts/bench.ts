import {readdirSync} from 'fs';
import path from 'path';

import {chromium, type Browser} from '@playwright/test';

import {provideBrowser} from './browser.ts';

export interface Figure {
  name: string;
  figure: string;
  aim: string;
  met: boolean;
}

export type Measure = (browser: Browser) => Promise<Figure[]>;

const folder = path.join(import.meta.dirname, 'bench');
const browser = await chromium.launch({executablePath: await provideBrowser()});
const figures: Figure[] = [];
for (const file of readdirSync(folder).filter(name => name.endsWith('.ts'))) {
  const {default: measure}: {default: Measure} = await import(path.join(folder, file));
  figures.push(...(await measure(browser)));
}
await browser.close();

const width = (column: 'name' | 'figure') => Math.max(...figures.map(row => row[column].length)) + 2;
for (const {name, figure, aim, met} of figures) {
  console.log(`${met ? '✓' : '✗'} ${name.padEnd(width('name'))}${figure.padEnd(width('figure'))}aim: ${aim}`);
}
