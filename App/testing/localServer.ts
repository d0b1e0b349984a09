import {start, type LocalServer} from '../../local-server/start';
import {session} from '../core/session/session';

declare global {
  /** Where the addresses of the settings lead; read by `jest.http.js`. */
  var localServerPort: string | undefined;
}

/**
 * Gives the tests of this file a local server of their own, as new for each test:
 * `const server = localServer();` at the top, then `server.control.…` within the tests.
 */
export function localServer(): Pick<LocalServer, 'url' | 'control'> {
  let server: LocalServer;
  beforeAll(async () => {
    server = await start({newsDelay: 0});
    globalThis.localServerPort = new URL(server.url).port;
  });
  afterEach(async () => {
    await session.signOut();
    await server.control.reset();
  });
  afterAll(() => server.close());
  return {
    get url() {
      return server.url;
    },
    get control() {
      return server.control;
    },
  };
}
