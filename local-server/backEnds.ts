import type {Answers} from './call.ts';
import {endpoints, type Client} from './endpoints.ts';
import {importFolder} from './importFolder.cjs';
import {routesOf, type Route} from './router.ts';
import {settings} from './settings.ts';

export interface BackEnd {
  name: string;
  routes: Route[];
  answers: Answers;
}

/** The requests of these clients are known by name. */
const clients: Record<Client, string> = {
  MainApi: 'main',
  AvaApi: 'ava',
  GatewayApi: 'ms',
  GatewayTokenApi: 'ms',
};

/** Every address of the settings is a back end. The folder of that name answers for it; a new file needs no entry anywhere. */
export function loadBackEnds(): Map<string, BackEnd> {
  const named = Object.values(settings).flatMap(value => /^\/([\w-]+)/.exec(value ?? '')?.[1] ?? []);
  const names = [...new Set(['files', ...named])];
  return new Map(names.map(name => [name, loadBackEnd(name)]));
}

function loadBackEnd(name: string): BackEnd {
  const routes = endpoints
    .filter(({client}) => clients[client] === name)
    .flatMap(endpoint => routesOf(endpoint.method, endpoint));
  const known = new Set(routes.map(route => route.name));
  const answers: Answers = {};
  for (const {file, content: more} of importFolder<Answers>(name)) {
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
