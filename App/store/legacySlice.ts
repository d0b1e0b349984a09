export interface Action {
  type: string;
  [field: string]: unknown;
}

/**
 * Tells the caller the result of a request. Exactly one of the two functions is called, or neither if the result is
 * no longer wanted: see `isCurrent`.
 */
export interface Caller {
  resolve: (value?: unknown) => void;
  /** Called after a failure. `answer` is the server's answer, if there was one. */
  reject: (reason?: unknown, answer?: unknown) => void;
}

/** What a function that sends a request gets besides the request's input. */
export interface Serving extends Caller {
  /**
   * Whether the result is still wanted: no newer request of the same type was sent, and the session is the same.
   * Check this after each `await`.
   */
  isCurrent: () => boolean;
  /**
   * Stores the result in the state of the slice. `Operation.result` below lists the fields that take the values: the
   * first value is stored in the first field, the second in the second field, and so on.
   */
  succeed: (...values: unknown[]) => void;
  /** Stores the failure in the slice's state. */
  fail: (error?: unknown) => void;
}

type Serve = (input: never, serving: Serving) => Promise<void>;
type Field<State> = keyof State & string;

/**
 * Describes one kind of request of a slice. Three actions belong to each kind: the request action starts the request,
 * and the success or the failure action ends it. The properties below name the fields of these actions and of the
 * slice's state.
 */
export interface Operation<State> {
  /** The field of the state that is true while the request is running. */
  fetching: Field<State>;
  /** The field that holds the error message. The state and the failure action both have a field of this name. */
  error: Field<State>;
  /**
   * The field of the request action that holds the request's input, such as the id of a questionnaire. If the state
   * has a field of the same name, it also holds the input while the request is running.
   */
  input?: string;
  /**
   * The field of the state that keeps the input after the request has ended, so that a screen can tell what the
   * current result belongs to.
   */
  inputOfResult?: Field<State>;
  /**
   * Tells where the result is stored. Each key is a field of the success action, and its value is the field of the
   * state that takes over the content.
   */
  result: Record<string, Field<State>>;
  /** The value that replaces the old result when a new request starts or fails. Without it the old result stays. */
  empty?: null | readonly never[];
  /**
   * A word that the names of the success and failure actions have before their last word, as in
   * "forumResponseSuccess".
   */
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
  /** The functions that change the state. The key is the type of the action. */
  reducer: Record<string, (state: Record<string, unknown>, action: Action) => object>;
  /** The functions that send the requests. The key is the type of the action that starts the request. */
  watcher: Record<
    string,
    (action: Action, serving: Caller & Pick<Serving, 'isCurrent'>, dispatch: Dispatch) => Promise<void>
  >;
}

export type Dispatch = (action: Action) => void;

/** Turns "comboAnoRequest" into "COMBO_ANO_REQUEST". */
const typeOf = (creator: string) => creator.replace(/(?!^)[A-Z]/g, '_$&').toUpperCase();

/** Creates a slice of the store, with its actions and state changes, from the description of its requests. */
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
