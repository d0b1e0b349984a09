import {start} from '../local-server/start.ts';
import {freePort} from './freePort.ts';

/**
 * The local server, and a port for the page beside it. The page takes its port seconds later, and another start would
 * find it free: the usual one belongs to whoever holds the server's usual one.
 */
export async function startServer(usual = {server: 4000, page: 8081}) {
  const server = await start({port: await freePort(usual.server)});
  const isUsual = new URL(server.url).port === String(usual.server);
  return {server, port: await freePort(isUsual ? usual.page : 0)};
}
