/*
 * Tests what stops a release and what lets it through. The variables in `complete` satisfy each
 * check, and the table near the end changes one of them per row, so that the line expected can
 * only come from that change. The files that the variables point to are written while the module
 * loads, because `test.each` needs its rows before a test runs, and `afterAll` removes them. One
 * test runs the release script itself, and another compares RELEASING.md with the marks in the
 * source code.
 */
import {spawnSync} from 'child_process';
import {mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync} from 'fs';
import os from 'os';
import path from 'path';

import {exampleSettings} from '../App/core/settings/exampleSettings';
import {findMissing} from './releaseNeeds';
import {findStandIns} from './standIns';

const folder = mkdtempSync(path.join(os.tmpdir(), 'norvel-release-'));
/**
 * Returns the full path, so that a call can stand where a variable needs a value. Each file is
 * made executable, though only the script from `jdk` needs it.
 */
function file(name: string, content: string): string {
  const target = path.join(folder, name);
  mkdirSync(path.dirname(target), {recursive: true});
  writeFileSync(target, content, {mode: 0o755});
  return target;
}

const example: Record<string, string> = JSON.parse(exampleSettings());
/**
 * Gives the character with the next code: "0" becomes "1", "b" becomes "c" and "L" becomes "M".
 * Digits stay digits and letters stay letters, and no value changes its length.
 */
const next = (character: string) => String.fromCharCode(character.charCodeAt(0) + 1);
/** Other values than the example's made-up ones, but of the same form. */
const settings = {
  ...Object.fromEntries(
    Object.entries(example).map(([name, value]) => [name, value.replace(/[01bLl]/g, next)]),
  ),
  usernameCaptacao: example.usernameCaptacao,
};
/**
 * The later spread wins, so `change` replaces single settings, and `{}` leaves them as they are.
 */
const settingsFile = (name: string, change: object) => file(name, JSON.stringify({...settings, ...change}));

/**
 * Makes a folder whose `java` only prints a version, to stderr as the real one does. From
 * jdk-17.0.1/bin/java the two calls of `dirname` lead back to jdk-17.0.1, which is what JAVA_HOME
 * has to name.
 */
const jdk = (version: string) => {
  const script = `#!/bin/sh\necho 'openjdk version "${version}"' >&2`;
  return path.dirname(path.dirname(file(`jdk-${version}/bin/java`, script)));
};

const complete = {
  NORVEL_VERSION_CODE: '12',
  NORVEL_SETTINGS: settingsFile('settings.json', {}),
  GOOGLE_SERVICES_JSON: file('google-services.json', '{"package_name": "br.norvel.app"}'),
  ANDROID_HOME: folder,
  JAVA_HOME: jdk('17.0.1'),
  NORVEL_KEYSTORE: file('norvel.keystore', ''),
  NORVEL_KEYSTORE_PASSWORD: 'segredo',
  NORVEL_KEY: 'norvel',
  NORVEL_KEY_PASSWORD: 'segredo',
};

/** Source code without made-up contents. */
const app = path.dirname(file('app/videos.ts', 'const video = 1;'));

afterAll(() => rmSync(folder, {recursive: true}));

test('a release that has nothing fails, and names all that it needs at once', () => {
  // Needs a process of its own, because the script does its work as soon as it loads and answers
  // with its exit code. The bare environment keeps the variables of this machine from filling a
  // gap.
  const {status, stderr} = spawnSync('node_modules/.bin/node', ['scripts/release.ts'], {
    env: {NODE_ENV: 'test', PATH: folder},
    encoding: 'utf8',
  });
  expect(status).toBe(1);
  for (const name of Object.keys(complete)) expect(stderr).toContain(`${name}: `);
});

test('a release that has all of it is made', () => {
  expect(findMissing(complete, app)).toEqual([]);
});

test('made-up contents stop a release for production, not for homologation, and their files are named', () => {
  const videos = file('made-up/videos.ts', '// STAND-INS: until the real ones are known.\nconst video = 0;');
  const madeUp = path.dirname(videos);
  expect(findMissing(complete, madeUp)).toEqual([expect.stringContaining(videos)]);
  expect(findMissing({...complete, NORVEL_ENVIRONMENT: 'homologation'}, madeUp)).toEqual([]);
});

test('the release stops at each file that the guide names for replacement', () => {
  // Takes the text from this heading to the next one of its level, and from that the paths in
  // backquotes that begin with "App/".
  const [, section = ''] = readFileSync('RELEASING.md', 'utf8').split('## What to replace');
  const named = [...section.split('\n## ')[0].matchAll(/`(App\/[^`]+)`/g)].map(([, place]) => place);
  const found = findStandIns('App');
  // The guide may name a folder, which then covers the files whose paths begin with it. The first
  // list holds places without a marked file, the second one marked files that the guide leaves
  // out.
  expect(named.filter(place => !found.some(name => name.startsWith(place)))).toEqual([]);
  expect(found.filter(name => !named.some(place => name.startsWith(place)))).toEqual([]);
});

// The last row expects baseURL first although its change names pushAppId first: a key that a
// spread overrides keeps its old position.
test.each([
  ['no number', {NORVEL_VERSION_CODE: '1.0'}, /^NORVEL_VERSION_CODE/],
  ['no JDK', {JAVA_HOME: folder}, /^JAVA_HOME/],
  ['an old JDK', {JAVA_HOME: jdk('1.8.0_392')}, /^JAVA_HOME/],
  ['a newer JDK', {JAVA_HOME: jdk('21.0.5')}, /^JAVA_HOME/],
  [
    'the example of Firebase',
    {GOOGLE_SERVICES_JSON: 'google-services.example.json'},
    /^GOOGLE_SERVICES_JSON/,
  ],
  ['the file of another app', {GOOGLE_SERVICES_JSON: file('x.json', '{}')}, /^GOOGLE_SERVICES_JSON/],
  ['a keystore that is gone', {NORVEL_KEYSTORE: `${folder}/none`}, /^NORVEL_KEYSTORE/],
  ['a missing setting', {NORVEL_SETTINGS: settingsFile('a.json', {baseURL: ''})}, /baseURL is missing/],
  [
    'made-up settings',
    {NORVEL_SETTINGS: settingsFile('b.json', {pushAppId: example.pushAppId, baseURL: example.baseURL})},
    /made up: baseURL, pushAppId$/,
  ],
])('%s stops a release', (_, change, line) => {
  expect(findMissing({...complete, ...change}, app)).toEqual([expect.stringMatching(line)]);
});
