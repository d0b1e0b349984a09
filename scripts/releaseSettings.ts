import {mkdirSync, readFileSync, writeFileSync} from 'fs';
import path from 'path';

import {checkSettings} from '../App/core/settings/checkSettings.ts';
import {environments, type Environment} from '../App/core/settings/environments.ts';

/**
 * Checks the values that NORVEL_SETTINGS names and writes the module that takes the place of
 * `App/core/settings/buildSettings.ts`. Answers its path, or nothing when the build talks to the local server.
 */
export function releaseSettings(root: string): string | undefined {
  const file = process.env.NORVEL_SETTINGS;
  if (!file) return undefined;
  const environment = (process.env.NORVEL_ENVIRONMENT ?? 'production') as Environment;
  if (!(environment in environments)) {
    throw new Error(`NORVEL_ENVIRONMENT must be one of: ${Object.keys(environments).join(', ')}`);
  }
  const settings = read(path.resolve(root, file));
  const wrong = checkSettings(settings, environment);
  if (wrong.length)
    throw new Error(`Settings of the ${environment} build (${file}):\n  ${wrong.join('\n  ')}`);

  const target = path.join(root, '.expo', 'settings', 'buildSettings.json');
  mkdirSync(path.dirname(target), {recursive: true});
  writeFileSync(target, JSON.stringify({buildSettings: {environment, flGaleria: false, settings}}));
  return target;
}

function read(file: string): Record<string, unknown> {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`NORVEL_SETTINGS: ${file} can't be read as JSON (${(error as Error).name})`);
  }
}
