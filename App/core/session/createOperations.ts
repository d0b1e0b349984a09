import {createValue} from '../basics/createValue';
import {captureSession} from './captureSession';
import {session} from './session';

/**
 * Keeps track of running operations by name, so that the same operation isn't started twice. A component can listen
 * to a single operation and re-renders only when that operation starts or ends.
 */
export function createOperations() {
  const running = createValue<Record<string, Promise<unknown> | undefined>>({});
  // The session number is part of the key. An operation of an earlier session may never end, and its name would
  // otherwise stay blocked for the next student.
  const keyOf = (name: string) => `${session.number()} ${name}`;
  const find = (name: string) => running.get()[keyOf(name)];

  function join<T>(name: string, operation: () => Promise<T>): Promise<T> {
    const before = find(name);
    if (before) return before as Promise<T>;
    const key = keyOf(name);
    const ended = Promise.resolve()
      .then(operation)
      .finally(() => running.change({[key]: undefined}));
    running.change({[key]: ended});
    return ended;
  }

  return {
    listen: running.listen,
    isRunning: (name: string): boolean => find(name) !== undefined,
    /**
     * Starts the operation. If one with this name is already running, starts nothing and returns the promise of the
     * running one.
     */
    join,
    /**
     * Starts the operation. If one with this name is already running, starts nothing and resolves with undefined at
     * once.
     */
    once: async <T>(name: string, operation: () => Promise<T>): Promise<T | undefined> =>
      find(name) ? undefined : join(name, operation),
    /**
     * Waits until no operation with this name is running, then starts this one. Several waiting calls run in their
     * order. If the session changes during the wait, the operation never starts and the promise never settles.
     */
    async inTurn<T>(name: string, operation: () => Promise<T>): Promise<T> {
      const isCurrent = captureSession();
      while (find(name)) await find(name)?.catch(() => undefined);
      return isCurrent() ? join(name, operation) : new Promise(() => {});
    },
    /**
     * Waits until no operation with this name is running. Resolves with the result of the last one, or with undefined
     * if none was running.
     */
    async ended(name: string): Promise<unknown> {
      let given: unknown;
      while (find(name)) given = await find(name)?.catch(() => undefined);
      return given;
    },
  };
}
