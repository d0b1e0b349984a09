import * as SecureStore from 'expo-secure-store';

import {callQueue} from '../../basics/callQueue';

export interface VaultCredentials {
  username?: string;
  password?: string;
}

const inOrder = callQueue();

export const vault = {
  get: (): Promise<VaultCredentials> =>
    inOrder(async () => ({
      username: (await SecureStore.getItemAsync('username')) ?? undefined,
      password: (await SecureStore.getItemAsync('password')) ?? undefined,
    })),
  set: ({username, password}: VaultCredentials): Promise<void> =>
    inOrder(async () => {
      // The login name comes last: the next start signs in if it finds it, and then needs the password.
      if (password !== undefined) await SecureStore.setItemAsync('password', password);
      if (username !== undefined) await SecureStore.setItemAsync('username', username);
    }),
};
