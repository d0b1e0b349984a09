import {session} from '@/core/session/session';
import {type LocalServer, start} from '../../local-server/start';

declare global {
  /** The port of the test's local server. `jest.http.js` reads it to send the app's requests there. */
  var localServerPort: string | undefined;
}

/**
 * Starts a local server for all tests of this file and resets it after each test. Call it at the top of the file,
 * `const server = localServer();`, and use `server.control.…` within the tests.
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
