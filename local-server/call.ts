import type {Client, Clients} from './endpoints.ts';
import type {Field} from './form.ts';
import type {Aluno} from './pessoa.ts';
import type {SharedState, State} from './state.ts';
import type {World} from './world.ts';

/** A request with everything that an endpoint needs to answer it. */
export interface Call {
  world: World;
  /** The account or service that the request's token belongs to, or "" without a valid token. */
  owner: string;
  /**
   * The signed-in student. If nobody is signed in as a student, reading this property answers the request with 403.
   */
  aluno: Aluno;
  /** The path without the name of the back end, still encoded as it was sent. */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string>;
  bytes: Buffer;
  /** Parses the request's body as JSON. */
  body: <T>() => T;
  /** Lists the fields of a form or multipart body in the order in which they were sent. */
  fields: () => Field[];
  /** The same fields by name. If a name occurs several times, the last field counts. */
  form: () => Record<string, Field>;
  /** Gives a state of the signed-in student. With `login`, an R.A. or a CPF, it gives the state of that student. */
  of: <T>(state: State<T>, login?: string) => T;
  set: <T>(state: State<T>, value: T, login?: string) => void;
  shared: <T>(state: SharedState<T>) => T;
  /**
   * This server's address as the request used it. Links in answers begin with it, so that a phone can open them too.
   */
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
 * Answers a request with what it returns. A string is sent as text, bytes as a file (also piece by piece, from an
 * async generator), anything else as JSON, and `undefined` as an empty body. `answer(…)` sets another status or
 * headers, and can also be thrown.
 */
export type Handler<Body = unknown> = (call: Call) => Body | Answer | void | Promise<Body | Answer | void>;

/** Marks an endpoint that answers requests without a valid token, too. */
export const open = <Body>(handler: Handler<Body>): Handler<Body> =>
  Object.assign((call: Call) => handler(call), {open: true});

export const isOpen = (handler: Handler) => 'open' in handler;

/** The type of the data that this method of the app's client resolves with after a successful request. */
type Answered<Method> = Method extends (...values: never[]) => Promise<infer Response>
  ? Response & {ok: true} extends {data?: infer Body}
    ? Body
    : never
  : never;

/**
 * The answers in one file of a back end. Each is named by "VERB /path" or by the method of the app's client that
 * sends the request. With `satisfies Answers<'MainApi'>` the compiler checks that the answer has the type that this
 * method expects.
 */
export type Answers<Name extends Client = never> = Record<`${string} /${string}`, Handler> & {
  [Method in keyof Clients[Name]]?: Handler<Answered<Clients[Name][Method]>>;
};
