/*
 * Checks that a second start gets ports of its own while the first one holds the usual ones. Each
 * server goes into `running`, which `afterAll` closes and whose first entry must have the usual
 * port.
 */
import {start, type LocalServer} from '../local-server/start';
import {freePort} from './freePort';
import {startServer} from './startServer';

const running: LocalServer[] = [];
afterAll(() => Promise.all(running.map(server => server.close())));

test('two starts within a second have a server and a page each', async () => {
  // Free ports take the place of 4000 and 8081, which may be in use on this machine.
  const usual = {server: await freePort(0), page: await freePort(0)};
  const pages: number[] = [];
  for (let count = 0; count < 2; count++) {
    const {server, port} = await startServer(usual);
    running.push(server);
    pages.push(port);
  }
  // Another start may have found the port free, too, and have been quicker.
  running.push(await start({port: usual.server}));

  const [first, ...others] = running.map(({url}) => Number(new URL(url).port));
  expect([first, pages[0]]).toEqual([usual.server, usual.page]);
  expect(others).not.toContain(first);
  expect(pages[1]).not.toBe(pages[0]);
});
