/*
 * Checks what a release needs, then lays out the Android project and has Gradle build the bundle
 * and the APK. The script's own arguments go on to Gradle. An error in one of these steps skips
 * the rest, prints its message and sets the exit code to 1.
 */
import {existsSync} from 'fs';
import path from 'path';

import {layOutAndroidProject, runBuild} from './androidProject.ts';
import {findMissing} from './releaseNeeds.ts';

const packages = {
  'For the store': 'android/app/build/outputs/bundle/release/app-release.aab',
  'To try on a phone': 'android/app/build/outputs/apk/release/app-release.apk',
};

/**
 * This is the process's own environment, not a copy, so the changes below also reach modules that
 * read `process.env`.
 */
const {env} = process;
// Gradle runs in another folder.
for (const name of ['NORVEL_SETTINGS', 'GOOGLE_SERVICES_JSON', 'ANDROID_HOME', 'NORVEL_KEYSTORE'])
  if (env[name]) env[name] = path.resolve(env[name]);
// Many build machines have no locale set, and Java then misreads characters like "ç" in a password.
env.LC_ALL = 'C.UTF-8';

try {
  const missing = findMissing(env);
  if (missing.length) throw new Error(`A release needs, as RELEASING.md says:\n  ${missing.join('\n  ')}`);
  layOutAndroidProject();
  runBuild('./gradlew', ['bundleRelease', 'assembleRelease', ...process.argv.slice(2)], 'android');
  for (const [purpose, file] of Object.entries(packages)) {
    if (!existsSync(file)) throw new Error(`Gradle has made no ${file}`);
    console.log(`${purpose}: ${file}`);
  }
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
