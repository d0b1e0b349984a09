// npm run android: the app on a connected phone or emulator, against the local server of this machine.
import {spawn, spawnSync} from 'child_process';

import {start} from '../local-server/start.ts';
import {layOutAndroidProject} from './androidProject.ts';
import {freePort} from './freePort.ts';

// "npm start" may be running beside it.
const {url} = await start({port: await freePort(4000)});
const port = `tcp:${new URL(url).port}`;
if (spawnSync('adb', ['reverse', port, port], {stdio: 'inherit'}).status !== 0) {
  console.error('This needs the Android SDK with "adb" on the PATH, and one phone or emulator connected.');
  process.exit(1);
}

layOutAndroidProject();
const expo = spawn('expo', ['run:android', '--port', String(await freePort(8081))], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_SERVER: url,
    EXPO_PUBLIC_ENVIRONMENT: process.env.NORVEL_ENVIRONMENT,
  },
});
expo.on('exit', code => process.exit(code ?? 1));
process.on('exit', () => expo.kill());
