import AsyncStorage from '@react-native-async-storage/async-storage';

import {callQueue} from '../services/callQueue';

export type KeyValuePair = readonly [key: string, value: string];

// The library collects reads and may serve them after a later write.
const inOrder = callQueue();

/** The phone's key-value storage. Requests are served in the order of the calls and reject on failure. */
export const keyValue = {
  get: (key: string): Promise<string | null> => inOrder(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string): Promise<void> => inOrder(() => AsyncStorage.setItem(key, value)),
  /** The pairs in the order of the keys; null for a key never written. */
  multiGet: (keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> =>
    inOrder(() => AsyncStorage.multiGet(keys)),
  multiSet: (pairs: readonly KeyValuePair[]): Promise<void> =>
    inOrder(() => AsyncStorage.multiSet(pairs.map(([key, value]) => [key, value]))),
};
