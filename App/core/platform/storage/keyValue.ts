/*
 * Sends the AsyncStorage calls through one queue, so that they take effect in the order in which
 * they were made.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

import {callQueue} from '../../basics/callQueue';

export type KeyValuePair = readonly [key: string, value: string];

// The storage library serves several reads together, and a read could then return what was written after it.
const inOrder = callQueue();

export const keyValue = {
  get: (key: string): Promise<string | null> => inOrder(() => AsyncStorage.getItem(key)),
  set: (key: string, value: string): Promise<void> => inOrder(() => AsyncStorage.setItem(key, value)),
  multiGet: (keys: readonly string[]): Promise<readonly (readonly [string, string | null])[]> =>
    inOrder(() => AsyncStorage.multiGet(keys)),
  // Copies each readonly pair into a new mutable one before handing it over.
  multiSet: (pairs: readonly KeyValuePair[]): Promise<void> =>
    inOrder(() => AsyncStorage.multiSet(pairs.map(([key, value]) => [key, value]))),
  // Listing and removing share one turn in the queue, so a `set` made here can't slip in between
  // and escape the removal.
  removeAll: (isUnwanted: (key: string) => boolean): Promise<void> =>
    inOrder(async () => AsyncStorage.multiRemove((await AsyncStorage.getAllKeys()).filter(isUnwanted))),
};
