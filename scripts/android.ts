import {spawn} from 'child_process';
import path from 'path';

import {findMissingForPhone} from './androidNeeds.ts';
import {layOutAndroidProject, runBuild} from './androidProject.ts';
import {startServer} from './startServer.ts';

const {env} = process;
if (env.ANDROID_HOME) env.PATH += path.delimiter + path.join(env.ANDROID_HOME, 'platform-tools');
const missing = findMissingForPhone(env);
if (missing.length) {
  console.error(`The app on a phone needs, as README.md says:\n  ${missing.join('\n  ')}`);
  process.exit(1);
}

// `startServer` uses free ports, because "npm start" may be using the normal ones.
const {server, port} = await startServer();
const reversed = `tcp:${new URL(server.url).port}`;
runBuild('adb', ['reverse', reversed, reversed]);
layOutAndroidProject();
const expo = spawn('expo', ['run:android', '--port', String(port)], {
  stdio: 'inherit',
  env: {
    ...env,
    EXPO_PUBLIC_LOCAL_SERVER: server.url,
    EXPO_PUBLIC_ENVIRONMENT: env.NORVEL_ENVIRONMENT,
  },
});
expo.on('exit', code => process.exit(code ?? 1));
process.on('exit', () => expo.kill());
