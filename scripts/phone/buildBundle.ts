import {execFile} from 'node:child_process';
import {globSync} from 'node:fs';
import {promisify} from 'node:util';

const folder = 'dist/phone';

export async function buildBundle(): Promise<string> {
  const options = ['--platform', 'android', '--no-bytecode', '--no-minify', '--output-dir', folder];
  await promisify(execFile)('expo', ['export', ...options], {
    env: {...process.env, EXPO_OVERRIDE_METRO_CONFIG: 'scripts/phone/metro.config.js'},
  });
  return globSync(`${folder}/_expo/static/js/android/*.js`)[0];
}
