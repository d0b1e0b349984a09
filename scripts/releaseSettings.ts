/*
 * Reads the settings of a release and checks them for the environment in NORVEL_ENVIRONMENT, which
 * is production if not set. `readReleaseSettings` returns the problems it finds, so that a caller
 * can list them among others. `releaseSettings` throws them instead, before it writes anything,
 * and otherwise returns the path of the module it wrote.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'fs';
import path from 'path';

import {checkSettings} from '../App/core/settings/checkSettings.ts';
import {type Environment, environments} from '../App/core/settings/environments.ts';

/**
 * If the environment is unknown or the file unreadable, `settings` is empty. After faults in
 * single settings it still holds what the file says.
 */
interface ReleaseSettings {
  environment: Environment;
  settings: Record<string, unknown>;
  /** No line contains a value, because some are secret. */
  faults: string[];
}

export function readReleaseSettings(file: string): ReleaseSettings {
  const environment = (process.env.NORVEL_ENVIRONMENT ?? 'production') as Environment;
  const unusable = (fault: string) => ({environment, settings: {}, faults: [fault]});
  if (!(environment in environments))
    return unusable(`NORVEL_ENVIRONMENT: must be one of ${Object.keys(environments).join(', ')}`);
  try {
    const settings = JSON.parse(readFileSync(file, 'utf8'));
    const faults = checkSettings(settings, environment).map(fault => `NORVEL_SETTINGS: ${fault}`);
    return {environment, settings, faults};
  } catch (error) {
    // Gives only the error's name, such as SyntaxError, because the message of a JSON error can
    // quote the file's text.
    return unusable(`NORVEL_SETTINGS: ${file} can't be read as JSON (${(error as Error).name})`);
  }
}

/** Metro takes the written module in place of `App/core/settings/buildSettings.ts`. */
export function releaseSettings(root: string): string | undefined {
  const file = process.env.NORVEL_SETTINGS;
  // Without the variable nothing is written, and the caller gets no module to use.
  if (!file) return undefined;
  const {environment, settings, faults} = readReleaseSettings(path.resolve(root, file));
  if (faults.length) throw new Error(faults.join('\n'));

  const target = path.join(root, '.expo', 'settings', 'buildSettings.json');
  mkdirSync(path.dirname(target), {recursive: true});
  writeFileSync(target, JSON.stringify({buildSettings: {environment, hasGallery: false, settings}}));
  return target;
}
