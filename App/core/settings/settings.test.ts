/*
 * Checks that the example settings, the example file in the repository and `checkSettings` agree
 * with each other. The parsed example is the shared base: the later cases spread one change over
 * it, so a complaint can come only from that change. They also pin down that a message names the
 * setting and keeps its value out.
 */
import {readFileSync} from 'fs';

import {checkSettings} from './checkSettings';
import {exampleSettings} from './exampleSettings';
import {localSettings} from './localSettings';

const example = JSON.parse(exampleSettings());

test('the example file names every setting with a value of the right form', () => {
  // When this fails after a new setting: npm run settings
  expect(readFileSync('settings.example.json', 'utf8')).toBe(exampleSettings());
  expect(checkSettings(example, 'production')).toEqual([]);
});

test.each([
  ['a missing address', {baseURL: undefined}, 'baseURL is missing'],
  ['an empty secret', {msClientSecret: ''}, 'msClientSecret is missing'],
  ['an address without https', {baseURL: 'http://norvel.example/main'}, 'baseURL is malformed'],
  ['a closing "/" too many', {baseURLAva: 'https://norvel.example/ava/'}, 'baseURLAva is malformed'],
  [
    'a closing "/" too few',
    {baseWebClassDownloadURL: 'https://cdn.example/aulas'},
    'baseWebClassDownloadURL is malformed',
  ],
  ['a token cut short', {tokenLyceumApi: 'Basic bm9'}, 'tokenLyceumApi is malformed'],
  ['a misspelt name', {baseUrl: 'https://norvel.example'}, 'baseUrl is no setting'],
])('a release with %s is refused by the name of the setting, not its value', (_, change, message) => {
  // A change to `undefined` still counts, because spreading copies the key and overwrites the
  // example's value.
  const wrong = checkSettings({...example, ...change}, 'production');
  expect(wrong).toEqual([expect.stringContaining(message)]);
  // For a missing or empty value 'never' is searched instead: each string contains '', so the
  // check would fail without cause.
  expect(wrong[0]).not.toContain(Object.values(change)[0] || 'never');
});

test('a development build goes without the addresses that only students have', () => {
  const settings = localSettings('http://127.0.0.1:4000', 'development');
  expect(settings.politicaUrl).toBeUndefined();
  expect(checkSettings({...example, politicaUrl: undefined}, 'development')).toEqual([]);
  // The same settings without `politicaUrl` pass as 'development' and are refused as
  // 'homologation'.
  expect(checkSettings({...example, politicaUrl: undefined}, 'homologation')).toEqual([
    'politicaUrl is missing',
  ]);
});
