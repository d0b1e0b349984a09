import * as SecureStore from 'expo-secure-store';

import {callQueue} from '../services/callQueue';

export interface VaultCredentials {
  username?: string;
  password?: string;
}

const inOrder = callQueue();

/** The phone's credential store; a read sees every write started before it. Both reject on failure. */
export const vault = {
  get: (): Promise<VaultCredentials> =>
    inOrder(async () => ({
      username: (await SecureStore.getItemAsync('username')) ?? undefined,
      password: (await SecureStore.getItemAsync('password')) ?? undefined,
    })),
  /** Writes the fields given and leaves the others as they are. */
  set: ({username, password}: VaultCredentials): Promise<void> =>
    inOrder(async () => {
      // A write may fail halfway: no password of an earlier login may then stand beside the new login name.
      if (password !== undefined) await SecureStore.setItemAsync('password', password);
      if (username !== undefined) await SecureStore.setItemAsync('username', username);
    }),
};
