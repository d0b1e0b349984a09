import {spawn, spawnSync} from 'child_process';
import {chmodSync, mkdtempSync, readFileSync, rmSync, writeFileSync} from 'fs';
import {createServer} from 'net';
import os from 'os';
import path from 'path';

/** Does nothing if another program already uses the port. */
const occupy = (port: number) =>
  new Promise<() => void>(resolve => {
    const server = createServer();
    server.once('error', () => resolve(() => {})).listen(port, () => resolve(() => server.close()));
  });

test('beside a running "npm start" the phone gets its own server, and a project laid out afresh', async () => {
  const folder = mkdtempSync(path.join(os.tmpdir(), 'norvel-android-'));
  const version = `echo 'openjdk version "17.0.1"' >&2`;
  for (const program of ['java', 'adb', 'expo']) {
    const script = `#!/bin/sh\necho ${program} "$@" >> ${folder}/calls\n${version}\n`;
    writeFileSync(path.join(folder, program), script);
    chmodSync(path.join(folder, program), 0o755);
  }
  const release = await occupy(4000);
  const env = {...process.env, PATH: `${folder}:${process.env.PATH}`, JAVA_HOME: '', ANDROID_HOME: folder};
  const android = spawn('node_modules/.bin/node', ['scripts/android.ts'], {env});
  expect(await new Promise(resolve => android.on('exit', resolve))).toBe(0);
  release();

  const [reverse, prebuild, run] = readFileSync(`${folder}/calls`, 'utf8').match(/^(adb reverse|expo).*$/gm)!;
  rmSync(folder, {recursive: true});
  expect(reverse).toMatch(/^adb reverse tcp:(?!4000)(\d+) tcp:\1$/);
  expect(prebuild).toMatch(/^expo prebuild .*--clean/);
  expect(run).toMatch(/^expo run:android --port (?!8081)\d+$/);
});

test('without anything it needs, it names all of it at once', () => {
  const {status, stderr} = spawnSync('node_modules/.bin/node', ['scripts/android.ts'], {
    env: {NODE_ENV: 'test', PATH: ''},
    encoding: 'utf8',
  });
  expect(status).toBe(1);
  for (const need of ['ANDROID_HOME', 'JAVA_HOME', 'adb', 'a phone']) expect(stderr).toContain(`  ${need}: `);
});
