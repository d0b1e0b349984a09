/*
 * Keeps the pairs in `localStorage`, with one queue for reads and writes. A call is recorded when
 * it is made, before its turn comes, and the record holds keys but no values.
 */
import {callQueue} from '../../basics/callQueue';
import {record} from '../norvelPort';
import type {KeyValuePair} from './keyValue';

const inOrder = callQueue();

export const keyValue = {
  get(key: string): Promise<string | null> {
    record('keyValue', 'get', key);
    return inOrder(async () => localStorage.getItem(key));
  },
  set(key: string, value: string): Promise<void> {
    record('keyValue', 'set', key);
    // Being `async`, the task turns an exception from a full storage into a rejected promise.
    return inOrder(async () => localStorage.setItem(key, value));
  },
  multiGet(keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> {
    record('keyValue', 'multiGet', ...keys);
    return inOrder(async () => keys.map(key => [key, localStorage.getItem(key)] as const));
  },
  multiSet(pairs: readonly KeyValuePair[]): Promise<void> {
    record('keyValue', 'multiSet', ...pairs.map(([key]) => key));
    // Pairs are written one by one: if the third fails, the first two stay stored.
    return inOrder(async () => pairs.forEach(([key, value]) => localStorage.setItem(key, value)));
  },
  removeAll(isUnwanted: (key: string) => boolean): Promise<void> {
    record('keyValue', 'removeAll');
    // `Object.keys` returns a finished list, so removing entries doesn't disturb the loop.
    return inOrder(async () =>
      Object.keys(localStorage)
        .filter(isUnwanted)
        .forEach(key => localStorage.removeItem(key)),
    );
  },
};
