import {createValue} from '../basics/createValue';
import {captureSession} from './captureSession';
import {session} from './session';

export function createOperations() {
  const running = createValue<Record<string, Promise<unknown> | undefined>>({});
  // With the session number, because an operation that never ends would block its name for the next student.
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
    /** If one with this name is running, gives the result of that one instead. */
    join,
    /** If one with this name is running, gives undefined at once. */
    once: async <T>(name: string, operation: () => Promise<T>): Promise<T | undefined> =>
      find(name) ? undefined : join(name, operation),
    /** Waits for its turn. Never settles if the session changes meanwhile. */
    async inTurn<T>(name: string, operation: () => Promise<T>): Promise<T> {
      const isCurrent = captureSession();
      while (find(name)) await find(name)?.catch(() => undefined);
      return isCurrent() ? join(name, operation) : new Promise(() => {});
    },
    /** Gives the result of the last operation with this name, or undefined if none was running. */
    async ended(name: string): Promise<unknown> {
      let given: unknown;
      while (find(name)) given = await find(name)?.catch(() => undefined);
      return given;
    },
  };
}
