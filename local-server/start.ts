import {once} from 'node:events';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {loadBackEnds} from './backEnds.ts';
import {controlOf, type Control} from './control.ts';
import {dispatch} from './dispatch.ts';
import {loadPeople} from './loadPeople.ts';
import {World} from './world.ts';

export interface LocalServer {
  /** "127.0.0.1" plays the university; the same port of "localhost" the outside world. */
  url: string;
  control: Control;
  /** One of each kind of student, to try the app with. */
  accounts: Account[];
  close: () => Promise<void>;
}

export interface Account {
  username: string;
  password: string;
  tipo: string;
}

interface Options {
  /** A free one by default, and where somebody has just taken it. */
  port?: number;
  /** Folder of the built page, which then shares its origin with the back ends. */
  webRoot?: string;
  /** Milliseconds until a back end knows what another one has taken. */
  newsDelay?: number;
}

/** Starts the university's back ends, for this machine alone. */
export async function start({port = 0, webRoot, newsDelay = 2000}: Options = {}): Promise<LocalServer> {
  const backEnds = loadBackEnds();
  const world = new World(loadPeople(), newsDelay);
  const server = {world, backEnds, webRoot};
  const http = createServer((request, response) => {
    dispatch(server, request, response).catch(() => request.socket.destroy());
  });
  const listen = (wanted: number) => once(http.listen(wanted, '127.0.0.1'), 'listening');
  await listen(port).catch(() => listen(0));
  const url = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
  return {
    url,
    control: controlOf(url),
    accounts: world.pessoas
      .filter(({exemplo}) => exemplo)
      .map(({tipo, senha, cpf, contas}) => ({
        username: contas.length > 1 ? cpf : contas[0].cdUsuario,
        password: senha,
        tipo,
      })),
    close: () =>
      new Promise(resolve => {
        http.close(() => resolve());
        http.closeAllConnections();
      }),
  };
}
