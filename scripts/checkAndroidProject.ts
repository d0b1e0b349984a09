/*
 * Lays out the Android project once and then tests the files written by it for settings that a
 * release needs. The tests read text from the Gradle files, rules and manifest, so they depend on
 * the layout having run first. The last one examines the icon's picture itself, point by point.
 */
import assert from 'node:assert/strict';
import {readFileSync} from 'node:fs';
import test from 'node:test';

import {getPngInfo} from '@expo/image-utils';

import config from '../app.config.ts';
import {layOutAndroidProject} from './androidProject.ts';

// Must be set before the project is laid out, because the first test looks for this number in the
// result.
process.env.NORVEL_VERSION_CODE = '12';
layOutAndroidProject();
const read = (file: string) => readFileSync(`android/app/${file}`, 'utf8');

test('a release has the version code that it was given', () => {
  assert.match(read('build.gradle'), /versionCode 12\n/);
});

test('a release has the memory, the rules and the key that it is made with', () => {
  assert.match(readFileSync('android/gradle.properties', 'utf8'), /^org.gradle.jvmargs=-Xmx4g .*=1g$/m);
  assert.match(read('proguard-rules.pro'), /^# Norvel/m);
  assert.match(read('build.gradle'), /storePassword System.getenv\('NORVEL_KEYSTORE_PASSWORD'\)/);
});

test('no tablet is shut out for want of a camera', () => {
  const manifest = read('src/main/AndroidManifest.xml');
  for (const feature of ['camera', 'camera.autofocus'])
    assert.match(manifest, new RegExp(`"android.hardware.${feature}" android:required="false"`));
});

test('no language of the phone mirrors the screens', () => {
  assert.match(read('src/main/AndroidManifest.xml'), /<application [^>]*android:supportsRtl="false"/);
});

test('a class is heard from the background', () => {
  assert.match(read('src/main/AndroidManifest.xml'), /ExpoVideoPlaybackService"[^>]*"mediaPlayback"/);
});

test('every launcher shows the whole icon, whatever form it cuts it to', async () => {
  const {width, data} = await getPngInfo(config.android?.adaptiveIcon?.foregroundImage ?? '');
  const middle = (width - 1) / 2;
  for (let point = 0; point < data.length / 4; point++) {
    // The points lie row by row: in a picture 1,024 wide, point 1,030 is column 6 of row 1. The
    // same middle serves both directions, which holds for a square picture.
    const distance = Math.hypot((point % width) - middle, Math.floor(point / width) - middle);
    // Each point has four bytes, the last of them its opacity. Fully transparent points may lie
    // anywhere, all others within 30.5 % of the width from the middle, about 312 points of 1,024.
    assert(!data[point * 4 + 3] || distance < width * 0.305, 'The foreground reaches beyond the inner 61 %');
  }
});
