import {getNetworkStateAsync} from 'expo-network';

import {answerOr} from '../quietly';

export const network = {
  /** Whether the phone is connected at this moment; a query that fails counts as offline. */
  isConnected: (): Promise<boolean> =>
    answerOr(false, async () => (await getNetworkStateAsync()).isConnected ?? false),
};
