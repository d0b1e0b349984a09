/*
 * Joins the slices into one state and runs their requests. A dispatched action goes through the
 * reducer of the slice that owns its type, then the listeners, then the watcher if the type has
 * one. `running` holds the latest request per type, which decides whether a result still counts.
 * Raising a session resets the state and ends what is running.
 */
import {session} from '@/core/session/session';
import type {Action, LegacySlice} from './legacySlice';

const ignore = () => undefined;

interface RequestAction extends Action {
  resolve?: (value?: unknown) => void;
  reject?: (reason?: unknown, answer?: unknown) => void;
  /** Called instead of the other two if a newer request or another session has made the result useless. */
  superseded?: () => void;
}

export function configurarStore(slices: readonly LegacySlice[]) {
  const owners = new Map<string, LegacySlice>();
  const running = new Map<string, RequestAction>();
  const listeners = new Set<() => void>();
  let state: Record<string, object> = {};

  function addSlice(slice: LegacySlice): void {
    // Adding a slice again keeps its current state.
    if (slice.key in state) return;
    Object.keys(slice.Types).forEach(type => owners.set(type, slice));
    state = {...state, [slice.key]: slice.INITIAL_STATE};
  }

  /** The next student must see no data of the previous one. */
  function startAfresh(): void {
    // Copied before the map is cleared, and told last, so that the callbacks already see the fresh
    // state.
    const interrupted = [...running.values()];
    running.clear();
    // A slice appears here once per action type; the repeated keys collapse into one entry.
    state = Object.fromEntries([...owners.values()].map(slice => [slice.key, slice.INITIAL_STATE]));
    listeners.forEach(listener => listener());
    interrupted.forEach(({superseded}) => superseded?.());
  }

  function dispatch(action: RequestAction): void {
    const slice = owners.get(action.type);
    if (!slice) return;
    const before = state[slice.key] as Record<string, unknown>;
    state = {...state, [slice.key]: slice.reducer[action.type](before, action)};
    listeners.forEach(listener => listener());
    if (slice.watcher[action.type]) void serve(slice, action);
  }

  async function serve(slice: LegacySlice, action: RequestAction): Promise<void> {
    const {type, resolve = ignore, reject = ignore} = action;
    // Compares the action object itself, so two requests with equal input are still told apart.
    const isCurrent = () => running.get(type) === action;
    const ending =
      <A extends unknown[]>(tell: (...told: A) => void) =>
      (...told: A) => {
        // An outdated request must not remove the entry of the newer one that replaced it.
        if (isCurrent()) running.delete(type);
        tell(...told);
      };

    running.get(type)?.superseded?.();
    running.set(type, action);
    try {
      await slice.watcher[type](
        action,
        {resolve: ending(resolve), reject: ending(reject), isCurrent},
        dispatch,
      );
    } catch (error) {
      // Once the request has ended or been replaced, its caller has been told, so a late error is
      // dropped.
      if (isCurrent()) ending(reject)(error);
    }
  }

  slices.forEach(addSlice);
  session.onRaise(startAfresh);

  return {
    dispatch,
    getState: () => state,
    stateOf: <State extends object>(slice: LegacySlice<State>) => state[slice.key] as State,
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    /** For features that are loaded only when their screen opens. */
    addSlice,
  };
}
