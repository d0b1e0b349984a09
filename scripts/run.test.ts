/*
 * Tests that two first starts at the same time install the packages one after the other and not
 * twice. Each test has a temporary folder with copies of run.js and takeTurn.js, a small script to
 * start, and a fake `npm` that comes first in PATH. The fake notes its process number in
 * `installs` and then waits for the file `go`, so the test decides when an installation ends.
 */
import {spawn} from 'child_process';
import {
  chmodSync,
  copyFileSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  writeFileSync,
} from 'fs';
import os from 'os';
import path from 'path';

/**
 * Runs in the temporary folder, because run.js makes that its current one. There is no
 * package-lock.json in it, so the link to Node is all that run.js needs to find the packages
 * installed.
 */
const npm = `#!/bin/sh
echo $$ >> installs
while [ ! -e go ]; do sleep 0.05; done
mkdir -p node_modules/.bin
ln -s '${path.resolve('node_modules/.bin/node')}' node_modules/.bin/node
echo '{"packages": {}}' > node_modules/.package-lock.json
`;

let folder: string;
beforeEach(() => {
  folder = mkdtempSync(path.join(os.tmpdir(), 'norvel-run-'));
  mkdirSync(`${folder}/scripts`);
  for (const name of ['run.js', 'takeTurn.js']) copyFileSync(`scripts/${name}`, `${folder}/scripts/${name}`);
  writeFileSync(`${folder}/scripts/hello.ts`, 'console.log(`started ${process.env.NODE_ENV}`)');
  writeFileSync(`${folder}/npm`, npm);
  chmodSync(`${folder}/npm`, 0o755);
});
afterEach(() => rmSync(folder, {recursive: true}));

/**
 * NODE_ENV is set here so that the tests can see run.js remove it: the script then prints "started
 * undefined".
 */
function runHello() {
  const env = {...process.env, NODE_ENV: 'production' as const, PATH: `${folder}:${process.env.PATH}`};
  const child = spawn('node_modules/.bin/node', [`${folder}/scripts/run.js`, 'hello'], {env});
  // Waits for `close` and not for `exit`, after which output may still arrive.
  const output = new Promise<string>(resolve => {
    let text = '';
    child.stdout.on('data', data => (text += data));
    child.on('close', () => resolve(text));
  });
  return {child, output};
}

/**
 * Has one process number for each run of the fake `npm`, and is empty before the first.
 */
const installs = () =>
  existsSync(`${folder}/installs`) ? readFileSync(`${folder}/installs`, 'utf8').trim().split('\n') : [];

const finishInstalling = () => writeFileSync(`${folder}/go`, '');

/** Resolves when the first one is installing and the second one has said that it waits. */
async function startTwo() {
  const first = runHello();
  while (!installs().length) await new Promise(resolve => setTimeout(resolve, 20));
  const second = runHello();
  // Without this wait the installation could end before the second one has found the turn taken.
  await new Promise(resolve => second.child.stdout.once('data', resolve));
  return [first, second];
}

test('a second first start waits until the packages are there', async () => {
  const [first, second] = await startTwo();
  finishInstalling();
  expect(await first.output).toMatch(/^Installing.*\nstarted undefined\n$/);
  expect(await second.output).toMatch(/^Waiting.*\nstarted undefined\n$/);
  expect(installs()).toHaveLength(1);
});

test('if the first one is killed, the second one installs', async () => {
  const [first, second] = await startTwo();
  // The fake `npm` has inherited the socket that holds the turn, so killing only its parent would
  // leave the second one waiting.
  process.kill(Number(installs()[0]), 'SIGKILL');
  first.child.kill('SIGKILL');
  finishInstalling();
  expect(await second.output).toMatch(/^Waiting.*\nInstalling.*\nstarted undefined\n$/);
  expect(installs()).toHaveLength(2);
});
