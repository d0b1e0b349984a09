import {existsSync, readFileSync} from 'fs';

import {exampleSettings} from '../App/core/settings/exampleSettings.ts';
import {findMissingTools, type Variables} from './androidNeeds.ts';
import {readReleaseSettings} from './releaseSettings.ts';
import {findStandIns} from './standIns.ts';

type Need = readonly [meaning: string, fits: (value: string) => boolean];

/** The highest that the store takes. */
const LAST_VERSION_CODE = 2100000000;
const isVersionCode = (value: string) => /^[1-9]\d*$/.test(value) && Number(value) <= LAST_VERSION_CODE;
const isGiven = (value: string) => value !== '';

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

/** All that keeps a release from being made, one line each. No line shows a value. `app` holds the app's code. */
export const findMissing = (variables: Variables, app = 'App'): string[] => [
  ...Object.entries(needs)
    .filter(([name, [, fits]]) => !fits(variables[name] ?? ''))
    .map(([name, [meaning]]) => `${name}: ${meaning}`),
  ...findMissingTools(variables),
  ...checkSettingsFile(variables),
  ...checkContents(variables, app),
];

/** On the homologation systems nobody takes them for the university's. */
const checkContents = ({NORVEL_ENVIRONMENT: environment = 'production'}: Variables, app: string) =>
  environment === 'production'
    ? findStandIns(app).map(file => `${file}: the university's own contents, in place of made-up ones`)
    : [];

/** The one example value that is the real one. */
const REAL = 'usernameCaptacao';

/** A number of one digit may well be the example's. */
const isMadeUp = (value: unknown, example: unknown) => value === example && !/^\d$/.test(String(value));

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
