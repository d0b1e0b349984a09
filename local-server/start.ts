import {once} from 'node:events';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {loadBackEnds} from './backEnds.ts';
import {controlOf, type Control} from './control.ts';
import {dispatch} from './dispatch.ts';
import {loadPeople} from './loadPeople.ts';
import {World} from './world.ts';

export interface LocalServer {
  /** Has the host "127.0.0.1". As "localhost" the same server plays the websites of other companies. */
  url: string;
  control: Control;
  accounts: Account[];
  close: () => Promise<void>;
}

export interface Account {
  username: string;
  password: string;
  tipo: string;
}

interface Options {
  /** If it is missing or in use, the server takes a free one. */
  port?: number;
  /** The app's web build, which is then served from the same origin as the back ends. */
  webRoot?: string;
  /** Milliseconds until the other back ends learn what one of them has stored. */
  newsDelay?: number;
}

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
      .sort((a, b) => Number(b.exemplo === 'primeiro') - Number(a.exemplo === 'primeiro'))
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
