import type {Client, Clients} from './endpoints.ts';
import type {Field} from './form.ts';
import type {Aluno} from './pessoa.ts';
import type {SharedState, State} from './state.ts';
import type {World} from './world.ts';

export interface Call {
  world: World;
  /** From the request's token: a student's R.A. or CPF, or the app's own account. "" without a valid token. */
  owner: string;
  /** Reading it answers the request with 403 if no student is signed in. */
  aluno: Aluno;
  /** Without the back end's name, and still encoded. */
  path: string;
  params: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string>;
  bytes: Buffer;
  body: <T>() => T;
  fields: () => Field[];
  form: () => Record<string, Field>;
  /** `login` is an R.A. (student number) or a CPF. Without it the signed-in student is meant. */
  of: <T>(state: State<T>, login?: string) => T;
  set: <T>(state: State<T>, value: T, login?: string) => void;
  shared: <T>(state: SharedState<T>) => T;
  /** Links in answers begin with it, because a phone reaches this server under another address. */
  origin: string;
}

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

/** Sent as text (strings), file (buffers, generators of buffers) or JSON. An `Answer` may also be thrown. */
export type Handler<Body = unknown> = (call: Call) => Body | Answer | void | Promise<Body | Answer | void>;

/** Lets the endpoint also answer requests without a valid token. */
export const open = <Body>(handler: Handler<Body>): Handler<Body> =>
  Object.assign((call: Call) => handler(call), {open: true});

export const isOpen = (handler: Handler) => 'open' in handler;

type Answered<Method> = Method extends (...values: never[]) => Promise<infer Response>
  ? Response & {ok: true} extends {data?: infer Body}
    ? Body
    : never
  : never;

/** With `satisfies Answers<'MainApi'>` each answer must have the type that the app expects. */
export type Answers<Name extends Client = never> = Record<`${string} /${string}`, Handler> & {
  [Method in keyof Clients[Name]]?: Handler<Answered<Clients[Name][Method]>>;
};
