import type {Client, Clients} from './endpoints.ts';
import type {Field} from './form.ts';
import type {Aluno} from './pessoa.ts';
import type {SharedState, State} from './state.ts';
import type {World} from './world.ts';

/** A request with everything that an endpoint needs to answer it. */
export interface Call {
  world: World;
  /**
   * The account to which the request's token belongs: a student's account, or one that the app itself uses. Without a
   * valid token it is "".
   */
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
  /**
   * Gives the fields of a form or multipart body by their names. If several fields have the same name, it gives the
   * last one.
   */
  form: () => Record<string, Field>;
  /**
   * Gives data that the server keeps for a student, such as `of(cobrancas)` for the charges. By default this is the
   * signed-in student. `login`, an R.A. (student number) or a CPF, names another student.
   */
  of: <T>(state: State<T>, login?: string) => T;
  set: <T>(state: State<T>, value: T, login?: string) => void;
  shared: <T>(state: SharedState<T>) => T;
  /**
   * This server's address as it was in the request. Links in answers begin with it, because a phone reaches the
   * server under another address than this computer.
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
 * Answers a request with the value that it returns. A string is sent as text, a buffer or an async generator of
 * buffers as a file, `undefined` as an empty body, and anything else as JSON. To set the status or headers, a handler
 * returns or throws `answer(…)`.
 */
export type Handler<Body = unknown> = (call: Call) => Body | Answer | void | Promise<Body | Answer | void>;

/** Marks an endpoint that also answers requests without a valid token. */
export const open = <Body>(handler: Handler<Body>): Handler<Body> =>
  Object.assign((call: Call) => handler(call), {open: true});

export const isOpen = (handler: Handler) => 'open' in handler;

/** The type of the data that a method of the app's client gives after a successful request. */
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
