import * as SecureStore from 'expo-secure-store';

import {callQueue} from '../../basics/callQueue';

export interface VaultCredentials {
  username?: string;
  password?: string;
}

const inOrder = callQueue();

/**
 * The phone's encrypted storage for the login name and the password. Calls are served in their order. They reject on
 * failure.
 */
export const vault = {
  get: (): Promise<VaultCredentials> =>
    inOrder(async () => ({
      username: (await SecureStore.getItemAsync('username')) ?? undefined,
      password: (await SecureStore.getItemAsync('password')) ?? undefined,
    })),
  /** Stores the given fields and leaves the others unchanged. */
  set: ({username, password}: VaultCredentials): Promise<void> =>
    inOrder(async () => {
      // The login name is written last. If the app finds the name of the latest login here at its next start, it
      // signs in by itself, and the password that belongs to this name must then be stored already.
      if (password !== undefined) await SecureStore.setItemAsync('password', password);
      if (username !== undefined) await SecureStore.setItemAsync('username', username);
    }),
};
