import {start} from '../local-server/start.ts';
import {freePort} from './freePort.ts';

/**
 * Starts the local server and chooses a port for the page. If the server gets its usual port, the page gets its usual
 * port, too. Otherwise another "npm start" is running, and the page gets any free port. The page's usual port may
 * then still seem free, because a page starts to use its port only seconds after the start.
 */
export async function startServer(usual = {server: 4000, page: 8081}) {
  const server = await start({port: await freePort(usual.server)});
  const isUsual = new URL(server.url).port === String(usual.server);
  return {server, port: await freePort(isUsual ? usual.page : 0)};
}
