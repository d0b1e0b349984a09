// npm run release: checks the settings, then makes the signed package for the store.
import {spawnSync} from 'child_process';
import {existsSync} from 'fs';
import path from 'path';

import {releaseSettings} from './releaseSettings.ts';

const outputs = 'android/app/build/outputs/bundle/release';

function run(command: string, args: string[], cwd = '.') {
  const {status, error} = spawnSync(command, args, {stdio: 'inherit', cwd});
  if (status !== 0)
    throw new Error(`${command} ${args.join(' ')} failed${error ? `: ${error.message}` : ''}`);
}

const {env} = process;
try {
  for (const name of ['NORVEL_SETTINGS', 'GOOGLE_SERVICES_JSON', 'ANDROID_HOME']) {
    const file = env[name];
    if (!file || !existsSync(file))
      throw new Error(`${name} must name what README.md says: ${file ?? 'it is missing'}`);
    env[name] = path.resolve(file);
  }
  releaseSettings(process.cwd());
  run('expo', ['prebuild', '--platform', 'android', '--no-install', '--clean']);
  // Options such as -Pandroid.injected.signing.store.file=… reach Gradle.
  run('./gradlew', ['bundleRelease', ...process.argv.slice(2)], 'android');
  console.log(`\nThe package lies in ${outputs}`);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
