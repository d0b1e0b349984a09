import {spawn} from 'child_process';

import {startServer} from './startServer.ts';

const {server, port} = await startServer();
const page = `http://localhost:${port}`;

const metro = spawn('expo', ['start', '--localhost', '--port', String(port)], {
  // Without a terminal for its input, Expo prints neither menus nor QR codes for phones.
  stdio: ['ignore', 'pipe', 'inherit'],
  env: {
    ...process.env,
    EXPO_PUBLIC_LOCAL_SERVER: server.url,
    EXPO_PUBLIC_ENVIRONMENT: process.env.NORVEL_ENVIRONMENT,
    // Otherwise each screen stays blank for a second or two when it first opens.
    EXPO_NO_METRO_LAZY: '1',
  },
});
metro.on('exit', code => process.exit(code ?? 1));
process.on('exit', () => metro.kill());
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => metro.kill(signal));

console.log('Building the page…');
await isServed();
metro.stdout.pipe(process.stdout);

const accounts = server.accounts.map(
  ({username, password, tipo}) => `  ${username.padEnd(14)} ${password.padEnd(12)} ${tipo}`,
);
console.log(`
Norvel runs at   ${page}/phone.html
Full window      ${page}
Local server     ${server.url}

Accounts to try: R.A. or CPF, password, kind
${accounts.join('\n')}

Ctrl+C ends it all.
`);

/** Also requests the page's script, so that it is built before the browser needs it. */
async function isServed() {
  for (;;) {
    try {
      const html = await (await fetch(page)).text();
      const [, script] = /<script src="([^"]+)"/.exec(html) ?? [];
      await (await fetch(new URL(script, page))).arrayBuffer();
      return;
    } catch {
      await new Promise(resolve => setTimeout(resolve, 200));
    }
  }
}
