import type {Client, Clients} from './endpoints.ts';
import type {Field} from './form.ts';
import type {Aluno} from './pessoa.ts';
import type {SharedState, State} from './state.ts';
import type {World} from './world.ts';

/** One request, as the code of an endpoint sees it. */
export interface Call {
  world: World;
  /** Whose token came along: an account, or a service of the app; "" without a valid one. */
  owner: string;
  /** The student who is signed in; refused is whoever is none. */
  aluno: Aluno;
  /** The path within its back end, as it was sent. */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string>;
  bytes: Buffer;
  /** The JSON body. */
  body: <T>() => T;
  /** The fields of a form or multipart body in their order. */
  fields: () => Field[];
  /** The same by name, the last one of each. */
  form: () => Record<string, Field>;
  /** State of the signed-in account, or of the one that the request names by R.A. or CPF. */
  of: <T>(state: State<T>, login?: string) => T;
  set: <T>(state: State<T>, value: T, login?: string) => void;
  shared: <T>(state: SharedState<T>) => T;
  /** This server's address as the caller wrote it, so that links work on a phone too. */
  origin: string;
}

/** An answer with a status or headers of its own. */
export class Answer {
  status: number;
  body: unknown;
  headers: Record<string, string>;

  constructor(status: number, body?: unknown, headers: Record<string, string> = {}) {
    this.status = status;
    this.body = body;
    this.headers = headers;
  }
}

export const answer = (status: number, body?: unknown, headers?: Record<string, string>) =>
  new Answer(status, body, headers);

/**
 * Gives the answer's body: a text goes out as it is, bytes as a file (piece by piece when they come so),
 * anything else as JSON, nothing as an empty body. `answer(…)` sets the status; a thrown one is sent as well.
 */
export type Handler<Body = unknown> = (call: Call) => Body | Answer | void | Promise<Body | Answer | void>;

/** Marks an endpoint that answers without a token. */
export const open = <Body>(handler: Handler<Body>): Handler<Body> =>
  Object.assign((call: Call) => handler(call), {open: true});

export const isOpen = (handler: Handler) => 'open' in handler;

/** What the method resolves with when all went well. */
type Answered<Method> = Method extends (...values: never[]) => Promise<infer Response>
  ? Response & {ok: true} extends {data?: infer Body}
    ? Body
    : never
  : never;

/**
 * What a file of a back end answers: by "VERB /path", or by the name of a method of the app's client, which then
 * says what the answer looks like: `satisfies Answers<'MainApi'>`.
 */
export type Answers<Name extends Client = never> = Record<`${string} /${string}`, Handler> & {
  [Method in keyof Clients[Name]]?: Handler<Answered<Clients[Name][Method]>>;
};
