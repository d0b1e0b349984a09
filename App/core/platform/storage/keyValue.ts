import AsyncStorage from '@react-native-async-storage/async-storage';

import {callQueue} from '../../basics/callQueue';

export type KeyValuePair = readonly [key: string, value: string];

// The storage library collects several reads before it serves them. A read could then return what was written after
// it. The queue prevents that.
const inOrder = callQueue();

/** The phone's storage for texts by key. Calls are served in their order. They reject on failure. */
export const keyValue = {
  get: (key: string): Promise<string | null> => inOrder(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string): Promise<void> => inOrder(() => AsyncStorage.setItem(key, value)),
  /**
   * Gives a key and its value for each requested key, in the same order. The value of a key that was never stored is
   * null.
   */
  multiGet: (keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> =>
    inOrder(() => AsyncStorage.multiGet(keys)),
  multiSet: (pairs: readonly KeyValuePair[]): Promise<void> =>
    inOrder(() => AsyncStorage.multiSet(pairs.map(([key, value]) => [key, value]))),
};
