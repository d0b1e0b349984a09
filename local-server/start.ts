import {once} from 'node:events';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {loadBackEnds} from './backEnds.ts';
import {controlOf, type Control} from './control.ts';
import {dispatch} from './dispatch.ts';
import {loadPeople} from './loadPeople.ts';
import {World} from './world.ts';

export interface LocalServer {
  /**
   * The server's address, with the host name "127.0.0.1". Under this name the server stands for the university. Under
   * the name "localhost" the same server stands for the websites of other companies.
   */
  url: string;
  control: Control;
  /** The accounts with which to try out the app, one for each kind of student. */
  accounts: Account[];
  close: () => Promise<void>;
}

export interface Account {
  username: string;
  password: string;
  tipo: string;
}

interface Options {
  /** The port to listen on. By default, or if the port is in use, the server takes a free one. */
  port?: number;
  /**
   * The folder of the app's web build. If it is given, the server also serves the app, so that the app and the back
   * ends have the same origin.
   */
  webRoot?: string;
  /**
   * The time in milliseconds after which the other back ends learn what one back end has stored. Until then they send
   * outdated answers.
   */
  newsDelay?: number;
}

/** Starts the server. Only this machine can reach it. */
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
