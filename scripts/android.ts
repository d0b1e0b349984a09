// npm run android: the app on a connected phone or emulator, against the local server of this machine.
import {spawn, spawnSync} from 'child_process';

import {layOutAndroidProject} from './androidProject.ts';
import {startServer} from './startServer.ts';

// "npm start" may be running beside it.
const {server, port} = await startServer();
const reversed = `tcp:${new URL(server.url).port}`;
if (spawnSync('adb', ['reverse', reversed, reversed], {stdio: 'inherit'}).status !== 0) {
  console.error('This needs the Android SDK with "adb" on the PATH, and one phone or emulator connected.');
  process.exit(1);
}

layOutAndroidProject();
const expo = spawn('expo', ['run:android', '--port', String(port)], {
  stdio: 'inherit',
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_SERVER: server.url,
    EXPO_PUBLIC_ENVIRONMENT: process.env.NORVEL_ENVIRONMENT,
  },
});
expo.on('exit', code => process.exit(code ?? 1));
process.on('exit', () => expo.kill());
