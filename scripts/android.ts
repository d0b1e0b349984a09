// npm run android: the app on a connected phone or emulator, against the local server of this machine.
import {spawn, spawnSync} from 'child_process';

import {start} from '../local-server/start.ts';

const port = 4000;
if (spawnSync('adb', ['reverse', `tcp:${port}`, `tcp:${port}`], {stdio: 'inherit'}).status !== 0) {
  console.error('This needs the Android SDK with "adb" on the PATH, and one phone or emulator connected.');
  process.exit(1);
}

const {url} = await start({port});
const expo = spawn('expo', ['run:android'], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_SERVER: url,
    EXPO_PUBLIC_ENVIRONMENT: process.env.NORVEL_ENVIRONMENT,
  },
});
expo.on('exit', code => process.exit(code ?? 1));
process.on('exit', () => expo.kill());
