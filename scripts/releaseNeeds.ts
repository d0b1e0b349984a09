/*
 * Collects what keeps a release from being made, one line of text for each finding, and an empty
 * list means that nothing does. The table `needs` pairs a variable with its meaning and a test of
 * its value. `findMissing` puts its lines before those about the tools, the values in the settings
 * file and the made-up contents. A finding in one check doesn't skip the next, so that a single
 * run can name them all.
 */
import {existsSync, readFileSync} from 'fs';

import {exampleSettings} from '../App/core/settings/exampleSettings.ts';
import {findMissingTools, type Variables} from './androidNeeds.ts';
import {readReleaseSettings} from './releaseSettings.ts';
import {findStandIns} from './standIns.ts';

/**
 * `meaning` is what the user reads when `fits` returns false. A variable that isn't set reaches
 * `fits` as an empty string.
 */
type Need = readonly [meaning: string, fits: (value: string) => boolean];

/** The highest one that the store accepts. */
const LAST_VERSION_CODE = 2100000000;
/**
 * The pattern turns away "", "0", "012" and "1.0" but allows any number of digits, so the limit
 * needs the comparison: 2100000000 passes, 2100000001 doesn't.
 */
const isVersionCode = (value: string) => /^[1-9]\d*$/.test(value) && Number(value) <= LAST_VERSION_CODE;
const isGiven = (value: string) => value !== '';

/**
 * The file must name the app's package and must not contain the key from the example, so a copy of
 * the example under another name doesn't fit either. The example is looked up in the current
 * folder.
 */
function isFirebaseFile(file: string): boolean {
  if (!existsSync(file)) return false;
  const [text, example] = [file, 'google-services.example.json'].map(name => readFileSync(name, 'utf8'));
  const [, madeUpKey] = /"current_key": "(.*?)"/.exec(example) ?? [];
  return text.includes('br.norvel.app') && !text.includes(madeUpKey);
}

const needs: Record<string, Need> = {
  NORVEL_VERSION_CODE: ['a whole number, higher than that of the last release in the store', isVersionCode],
  NORVEL_SETTINGS: ['the file with the settings of the build', existsSync],
  GOOGLE_SERVICES_JSON: ["the google-services.json of the app's own Firebase project", isFirebaseFile],
  NORVEL_KEYSTORE: ['the file with the key that signs the app', existsSync],
  NORVEL_KEYSTORE_PASSWORD: ['the password of NORVEL_KEYSTORE', isGiven],
  NORVEL_KEY: ['the name of the key in it', isGiven],
  NORVEL_KEY_PASSWORD: ['the password of NORVEL_KEY', isGiven],
};

/** No line contains a value, because some are secret. */
export const findMissing = (variables: Variables, app = 'App'): string[] => [
  ...Object.entries(needs)
    .filter(([name, [, fits]]) => !fits(variables[name] ?? ''))
    .map(([name, [meaning]]) => `${name}: ${meaning}`),
  ...findMissingTools(variables),
  ...checkSettingsFile(variables),
  ...checkContents(variables, app),
];

/** A build for a test environment may have made-up contents. */
const checkContents = ({NORVEL_ENVIRONMENT: environment = 'production'}: Variables, app: string) =>
  environment === 'production'
    ? findStandIns(app).map(file => `${file}: the university's own contents, in place of made-up ones`)
    : [];

/** The only setting whose value in settings.example.json is the real one. */
const REAL = 'usernameCaptacao';

/** A single digit never counts as made up, because the real value may well be the same. */
const isMadeUp = (value: unknown, example: unknown) => value === example && !/^\d$/.test(String(value));

/**
 * A file that doesn't exist gives no line here, because `needs` already reports it. One that can't
 * be read as JSON comes back with empty settings, so only its fault is listed.
 */
function checkSettingsFile({NORVEL_SETTINGS: file = ''}: Variables): string[] {
  if (!existsSync(file)) return [];
  const {settings, faults} = readReleaseSettings(file);
  const example: Record<string, unknown> = JSON.parse(exampleSettings());
  const madeUp = Object.keys(settings).filter(
    name => name !== REAL && isMadeUp(settings[name], example[name]),
  );
  if (!madeUp.length) return faults;
  return [
    ...faults,
    `NORVEL_SETTINGS: the values of settings.example.json are made up: ${madeUp.join(', ')}`,
  ];
}
