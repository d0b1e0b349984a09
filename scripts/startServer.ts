import {start} from '../local-server/start.ts';
import {freePort} from './freePort.ts';

/**
 * Starts the local server and chooses a port for the page. The page starts to use its port only seconds later, and
 * until then another "npm start" would find the port free. Therefore only the "npm start" whose server got the usual
 * port also gets the usual port for its page. Every other one gets any free port.
 */
export async function startServer(usual = {server: 4000, page: 8081}) {
  const server = await start({port: await freePort(usual.server)});
  const isUsual = new URL(server.url).port === String(usual.server);
  return {server, port: await freePort(isUsual ? usual.page : 0)};
}
