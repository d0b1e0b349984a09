import {useSyncExternalStore} from 'react';

import {naSessao} from '../session/naSessao';
import {session} from '../session/session';
import {createValue} from './createValue';

/** What is under way, by name. A control shows its own; the rest of the page isn't drawn again for it. */
export function createOperations() {
  const running = createValue<Record<string, Promise<unknown> | undefined>>({});
  // One of another session may never end.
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
    /** Starts it, or ends with the one of this name that is under way. */
    join,
    /** Resolves with nothing at once while one of this name is under way. */
    once: async <T>(name: string, operation: () => Promise<T>): Promise<T | undefined> =>
      find(name) ? undefined : join(name, operation),
    /** Starts it once none of this name is under way, in the order of the calls; never in another session. */
    async inTurn<T>(name: string, operation: () => Promise<T>): Promise<T> {
      const isCurrent = naSessao();
      while (find(name)) await find(name)?.catch(() => undefined);
      return isCurrent() ? join(name, operation) : new Promise(() => {});
    },
    /** Ends once none is under way and gives what the last one gave, if anything; at once without one. */
    async ended(name: string): Promise<unknown> {
      let given: unknown;
      while (find(name)) given = await find(name)?.catch(() => undefined);
      return given;
    },
  };
}

/**
 * For what must not run twice. It outlives the screen that started it: whoever leaves and comes back meanwhile finds it
 * under way, and whoever reads its record waits for the end, or would see the state before it.
 */
export const operations = createOperations();

/** One operation of this name at a time, whichever screen asks for it. */
export function useOperation(name: string) {
  return {
    isRunning: useSyncExternalStore(operations.listen, () => operations.isRunning(name)),
    once: <T>(operation: () => Promise<T>) => operations.once(name, operation),
  };
}
