import {useSyncExternalStore} from 'react';

import {captureSession} from '../session/captureSession';
import {session} from '../session/session';
import {createValue} from './createValue';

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

/**
 * The operations of the whole app that must not run twice at the same time, such as a payment, a booking or an
 * upload.
 *
 * An operation continues when its screen is closed. If the student opens the screen again, the screen can see that
 * the operation is still running. If it shows data that the operation changes, it first waits with `ended` and then
 * loads the data; otherwise it would show the state from before the change.
 */
export const operations = createOperations();

/** Runs one operation with this name at a time in the whole app, whichever screen starts it. */
export function useOperation(name: string) {
  return {
    isRunning: useSyncExternalStore(operations.listen, () => operations.isRunning(name)),
    once: <T>(operation: () => Promise<T>) => operations.once(name, operation),
  };
}
