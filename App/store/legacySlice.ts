export interface Action {
  type: string;
  [field: string]: unknown;
}

/** How a request ends for the caller that dispatched it: in exactly one of these ways, or not at all. */
export interface Caller {
  resolve: (value?: unknown) => void;
  /** With the server's answer, if that was the reason. */
  reject: (reason?: unknown, answer?: unknown) => void;
}

/** What the serving of a request has at hand. */
export interface Serving extends Caller {
  /** No newer request of this type has come, and the session is the same. Ask after every wait. */
  isCurrent: () => boolean;
  /** Stores the result: the values of the success action, in their order. */
  succeed: (...values: unknown[]) => void;
  /** Stores the failure. */
  fail: (error?: unknown) => void;
}

type Serve = (input: never, serving: Serving) => Promise<void>;
type Field<State> = keyof State & string;

/** One kind of request of a slice: request, success and failure. */
export interface Operation<State> {
  /** State: a request is being served. */
  fetching: Field<State>;
  /** State and failure action: what went wrong. */
  error: Field<State>;
  /** Request action: its input. The state keeps it meanwhile, if it has a field of that name. */
  input?: string;
  /** State: the input that the result belongs to, or its lack after a failure. It stays. */
  inputOfResult?: Field<State>;
  /** The fields of the success action, each with the field of the state that keeps it. */
  result: Record<string, Field<State>>;
  /** What stands for the result while there is none. Without it, the last result stays. */
  empty?: null | readonly never[];
  /** Stands in the names of the success and the failure, before that word. */
  infix?: 'Response';
  serve: Serve;
}

type Step = 'Request' | 'Success' | 'Failure' | 'ResponseSuccess' | 'ResponseFailure';
type Creators<Name extends string> = Record<`${Name}${Step}`, (...values: unknown[]) => Action>;

export interface LegacySlice<State extends object = object, Operations = unknown> {
  key: string;
  INITIAL_STATE: State;
  operations: Operations;
  Types: Record<string, string>;
  Creators: Creators<keyof Operations & string>;
  /** Transitions by the type of their action. */
  reducer: Record<string, (state: Record<string, unknown>, action: Action) => object>;
  /** What serves each type of request. */
  watcher: Record<
    string,
    (action: Action, serving: Caller & Pick<Serving, 'isCurrent'>, dispatch: Dispatch) => Promise<void>
  >;
}

export type Dispatch = (action: Action) => void;

/** "comboAnoRequest" gives "COMBO_ANO_REQUEST". */
const typeOf = (creator: string) => creator.replace(/(?!^)[A-Z]/g, '_$&').toUpperCase();

/** Builds a slice of the store from what is particular to it. */
export function legacySlice<State extends object, Operations extends Record<string, Operation<State>>>(
  key: string,
  INITIAL_STATE: State,
  operations: Operations,
): LegacySlice<State, Operations> {
  const Types: Record<string, string> = {};
  const Creators: Record<string, (...values: unknown[]) => Action> = {};
  const reducer: LegacySlice['reducer'] = {};
  const watcher: LegacySlice['watcher'] = {};

  const creator = (name: string, fields: string[]) => {
    const type = typeOf(name);
    Types[type] = type;
    Creators[name] = (...values) => ({
      type,
      ...Object.fromEntries(fields.map((field, i) => [field, values[i]])),
    });
    return type;
  };

  for (const [name, operation] of Object.entries<Operation<State>>(operations)) {
    const {fetching, error, input, inputOfResult, result, empty, infix = '', serve} = operation;
    const results = Object.entries(result);
    const emptied = empty === undefined ? {} : Object.fromEntries(results.map(([, field]) => [field, empty]));
    const keepInput = (value: unknown) => (input && input in INITIAL_STATE ? {[input]: value} : {});

    const keepOwner = (state: Record<string, unknown>) =>
      input && inputOfResult ? {[inputOfResult]: state[input]} : {};

    const request = creator(`${name}Request`, [...(input ? [input] : []), 'resolve', 'reject']);
    const success = creator(`${name}${infix}Success`, Object.keys(result));
    const failure = creator(`${name}${infix}Failure`, [error]);

    reducer[request] = (state, action) => ({
      ...state,
      [fetching]: true,
      [error]: null,
      ...emptied,
      ...keepInput(input && action[input]),
    });
    reducer[success] = (state, action) => ({
      ...state,
      [fetching]: false,
      [error]: null,
      ...keepOwner(state),
      ...keepInput(null),
      ...Object.fromEntries(results.map(([from, to]) => [to, action[from] ?? empty ?? null])),
    });
    reducer[failure] = (state, action) => ({
      ...state,
      [fetching]: false,
      ...(empty === undefined ? {} : keepOwner(state)),
      ...keepInput(null),
      ...emptied,
      [error]: action[error] ?? null,
    });

    watcher[request] = (action, serving, dispatch) =>
      serve((input && action[input]) as never, {
        ...serving,
        succeed: (...values) => dispatch(Creators[`${name}${infix}Success`](...values)),
        fail: reason => dispatch(Creators[`${name}${infix}Failure`](reason)),
      });
  }

  return {
    key,
    INITIAL_STATE,
    operations,
    Types,
    Creators: Creators as Creators<keyof Operations & string>,
    reducer,
    watcher,
  };
}
