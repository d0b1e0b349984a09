import type {Answers, Handler} from './call.ts';
import {endpoints, type Client} from './endpoints.ts';
import {importFolder} from './importFolder.cjs';
import {routesOf, type Route} from './router.ts';
import {settings} from './settings.ts';

/** What is special about a back end. */
interface Traits {
  /** The requests of these clients are known by the names of their methods. */
  clients?: Client[];
  /** What stands before the token in the Authorization header; without it nobody is asked who they are. */
  words?: string[];
  /** Whose tokens it takes; its own unless said otherwise. */
  tokensOf?: string;
  /** What every request has to bring besides the token. */
  headers?: string[];
}

/**
 * Each address of the settings is a back end, and the folder of that name answers for it. A plain one needs no entry
 * here or anywhere else.
 */
const traits: Record<string, Traits> = {
  main: {clients: ['MainApi'], words: ['']},
  ava: {clients: ['AvaApi'], words: ['Norvel'], tokensOf: 'main'},
  ead: {clients: ['AcordoOnlineApi'], words: ['Norvel', 'NorvelApp'], tokensOf: 'main', headers: ['origem']},
  ms: {clients: ['GatewayApi', 'GatewayTokenApi'], words: ['Bearer']},
  crm: {words: ['Bearer']},
  lyceum: {clients: ['LyceumFinanceiroApi']},
  candidato: {clients: ['CandidatoCentralApi']},
  integracao: {clients: ['VestibularDiagnosticoApi']},
  kestraboni: {clients: ['KestraboniFinanceiroApi'], words: ['Bearer'], headers: ['lormi-espe']},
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
