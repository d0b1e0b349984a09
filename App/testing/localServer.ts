import {session} from '@/core/session/session';
import {type LocalServer, start} from '../../local-server/start';

declare global {
  /** `jest.http.js` sends the app's requests to this port. */
  var localServerPort: string | undefined;
}

/** Call it at the top of a test file. All its tests share the server, which is reset after each one. */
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
