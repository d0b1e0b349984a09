import type {Answers, Handler} from './call.ts';
import {endpoints, type Client} from './endpoints.ts';
import {importFolder} from './importFolder.cjs';
import {routesOf, type Route} from './router.ts';
import {settings} from './settings.ts';

/** Special options of a back end. */
interface Traits {
  /**
   * The app's API clients that talk to this back end. The files with the back end's answers can name an answer by the
   * client's method instead of by verb and path.
   */
  clients?: Client[];
  /**
   * The accepted prefixes of the token in the Authorization header, such as "Bearer". Without this list the back end
   * asks for no token.
   */
  words?: string[];
  /**
   * The name of another back end. If it is set, this back end accepts the tokens of that one and has none of its own.
   */
  tokensOf?: string;
  /** Headers that every request must have besides Authorization. */
  headers?: string[];
}

/**
 * The back ends that need special options. Every address in the app's settings stands for a back end, and the folder
 * of the same name in `local-server/` has its answers. A back end without special options isn't listed here.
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
