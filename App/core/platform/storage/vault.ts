import * as SecureStore from 'expo-secure-store';

import {callQueue} from '../services/callQueue';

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
      // The password is written first. If the second write fails, the new password is stored with the old login name.
      // In the other order, a failure could leave the new student's login name with the previous student's password.
      if (password !== undefined) await SecureStore.setItemAsync('password', password);
      if (username !== undefined) await SecureStore.setItemAsync('username', username);
    }),
};
