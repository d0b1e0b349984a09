/*
 * Checks that a browser file which exists but fails to start is passed over, by running
 * `provideBrowser` in a process of its own with a broken script as CHROMIUM_PATH.
 */
import {spawnSync} from 'child_process';
import {chmodSync, mkdtempSync, rmSync, writeFileSync} from 'fs';
import os from 'os';
import path from 'path';

test('a browser that does not start counts as a missing one', () => {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'norvel-browser-'));
  const broken = path.join(folder, 'chromium-headless-shell');
  writeFileSync(broken, '#!/bin/sh\necho libnss3.so is missing >&2\nexit 127\n');
  chmodSync(broken, 0o755);
  const script = `import('./scripts/browser.ts').then(it => it.provideBrowser()).catch(error => error.message).then(console.log)`;
  // Without a PATH it can install nothing.
  const {stdout} = spawnSync('node_modules/.bin/node', ['-e', script], {
    env: {NODE_ENV: 'test', CHROMIUM_PATH: broken, PATH: folder},
    encoding: 'utf8',
  });
  rmSync(folder, {recursive: true});
  expect(stdout).not.toContain(broken);
  // Either outcome is right: the error's message where no browser is found, or the path of another
  // one, which may lie outside PATH.
  expect(stdout).toMatch(/^The browser flows need|^\/.*chrom/im);
});
