export interface Action {
  type: string;
  [field: string]: unknown;
}

interface Caller {
  resolve: (value?: unknown) => void;
  reject: (reason?: unknown, answer?: unknown) => void;
}

export interface Serving extends Caller {
  /** Check this after each `await`: a newer request or another session may have made the result useless. */
  isCurrent: () => boolean;
  /** The values go into the fields that `Operation.result` names, in that order. */
  succeed: (...values: unknown[]) => void;
  fail: (error?: unknown) => void;
}

type Serve = (input: never, serving: Serving) => Promise<void>;
type Field<State> = keyof State & string;

export interface Operation<State> {
  fetching: Field<State>;
  /** The state and the failure action both have a field of this name. */
  error: Field<State>;
  /** A field of the request action. If the state has it, too, it holds the input while the request runs. */
  input?: string;
  /** Holds the input to which the stored result belongs, also after the request has ended. */
  inputOfResult?: Field<State>;
  /** From fields of the success action to fields of the state. */
  result: Record<string, Field<State>>;
  /** Replaces the old result when a new request starts or fails. Without it the old result stays. */
  empty?: null | readonly never[];
  /** As in "forumResponseSuccess". */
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
  reducer: Record<string, (state: Record<string, unknown>, action: Action) => object>;
  watcher: Record<
    string,
    (action: Action, serving: Caller & Pick<Serving, 'isCurrent'>, dispatch: Dispatch) => Promise<void>
  >;
}

type Dispatch = (action: Action) => void;

/** "comboAnoRequest" becomes "COMBO_ANO_REQUEST". */
const typeOf = (creator: string) => creator.replace(/(?!^)[A-Z]/g, '_$&').toUpperCase();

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
