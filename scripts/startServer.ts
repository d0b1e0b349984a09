import {start} from '../local-server/start.ts';
import {freePort} from './freePort.ts';

export async function startServer(usual = {server: 4000, page: 8081}) {
  const server = await start({port: await freePort(usual.server)});
  // Another "npm start" takes its page's port only seconds after the server's, so that port may seem free.
  const isUsual = new URL(server.url).port === String(usual.server);
  return {server, port: await freePort(isUsual ? usual.page : 0)};
}
