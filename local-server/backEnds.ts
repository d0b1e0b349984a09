import {readdirSync} from 'node:fs';
import type {Answers} from './call.ts';
import {endpoints, type Client} from './endpoints.ts';
import folder from './here.cjs';
import {routesOf, type Route} from './router.ts';

export interface BackEnd {
  name: string;
  routes: Route[];
  answers: Answers;
}

/** The requests of these clients are known by name; each back end's folder is called like its path. */
const clients: Record<Client, string> = {
  MainApi: 'main',
  AvaApi: 'ava',
  GatewayApi: 'ms',
  GatewayTokenApi: 'ms',
};

/** Reads what each folder answers; a new file needs no entry anywhere. */
export async function loadBackEnds(): Promise<Map<string, BackEnd>> {
  const folders = readdirSync(folder, {withFileTypes: true}).filter(
    entry => entry.isDirectory() && entry.name !== 'people',
  );
  return new Map(await Promise.all(folders.map(async ({name}) => [name, await loadBackEnd(name)] as const)));
}

async function loadBackEnd(name: string): Promise<BackEnd> {
  const routes = endpoints
    .filter(({client}) => clients[client] === name)
    .flatMap(endpoint => routesOf(endpoint.method, endpoint));
  const known = new Set(routes.map(route => route.name));
  const answers: Answers = {};
  const files = readdirSync(`${folder}/${name}`).filter(file => /^\w+\.ts$/.test(file));
  for (const file of files) {
    const {default: more}: {default: Answers} = await import(`./${name}/${file}`);
    for (const key of Object.keys(more)) {
      if (answers[key]) throw new Error(`${name}/${file}: "${key}" is answered twice`);
      const [verb, path] = key.split(' ');
      if (path) routes.push(...routesOf(key, {verb, path}));
      else if (!known.has(key)) throw new Error(`${name}/${file}: no request is called "${key}"`);
    }
    Object.assign(answers, more);
  }
  return {name, routes, answers};
}
