import type {Answers, Handler} from './call.ts';
import {endpoints, type Client} from './endpoints.ts';
import {importFolder} from './importFolder.cjs';
import {routesOf, type Route} from './router.ts';
import {settings} from './settings.ts';

interface Traits {
  clients?: Client[];
  /** What may stand before the token in the Authorization header. Without this list no token is needed. */
  tokenPrefixes?: string[];
  /** Another back end, whose tokens are accepted here in place of own ones. */
  tokensOf?: string;
  /** Required in each request, unless the endpoint is marked with `open`. */
  headers?: string[];
}

/** Back ends without special options need no entry. */
const traits: Record<string, Traits> = {
  main: {clients: ['MainApi'], tokenPrefixes: ['']},
  ava: {clients: ['AvaApi'], tokenPrefixes: ['Norvel'], tokensOf: 'main'},
  ead: {
    clients: ['AcordoOnlineApi'],
    tokenPrefixes: ['Norvel', 'NorvelApp'],
    tokensOf: 'main',
    headers: ['origem'],
  },
  ms: {clients: ['GatewayApi', 'GatewayTokenApi'], tokenPrefixes: ['Bearer']},
  crm: {tokenPrefixes: ['Bearer']},
  lyceum: {clients: ['LyceumFinanceiroApi']},
  candidato: {clients: ['CandidatoCentralApi']},
  integracao: {clients: ['VestibularDiagnosticoApi']},
  kestraboni: {clients: ['KestraboniFinanceiroApi'], tokenPrefixes: ['Bearer'], headers: ['lormi-espe']},
};

export interface BackEnd extends Omit<Traits, 'clients'> {
  name: string;
  routes: Route[];
  answers: Record<string, Handler>;
}

export function loadBackEnds(): Map<string, BackEnd> {
  const named = Object.values(settings).flatMap(value => /^\/([\w-]+)/.exec(value ?? '')?.[1] ?? []);
  const names = [...new Set(['files', ...named])];
  return new Map(names.map(name => [name, loadBackEnd(name)]));
}

function loadBackEnd(name: string): BackEnd {
  const {clients = [], ...access} = traits[name] ?? {};
  const routes = endpoints
    .filter(({client}) => clients.includes(client))
    .flatMap(endpoint => routesOf(endpoint.method, endpoint));
  const known = new Set(routes.map(route => route.name));
  const answers: BackEnd['answers'] = {};
  for (const {file, content: more} of importFolder<Answers>(name)) {
    for (const [key, handler] of Object.entries(more)) {
      if (answers[key]) throw new Error(`${name}/${file}: "${key}" is answered twice`);
      const [verb, path] = key.split(' ');
      if (path) routes.push(...routesOf(key, {verb, path}));
      else if (!known.has(key))
        throw new Error(`${name}/${file}: "${key}" has no line in local-server/endpoints.ts`);
      answers[key] = handler;
    }
  }
  return {name, routes, answers, ...access};
}
