import {getNetworkStateAsync, NetworkStateType} from 'expo-network';

import {answerOr} from '../quietly';

export const network = {
  /**
   * Whether the phone may be connected at this moment. The library's own `isConnected` is false, too, for a connection of
   * a kind that it doesn't know, and where it can't tell.
   */
  isConnected: (): Promise<boolean> =>
    answerOr(true, async () => (await getNetworkStateAsync()).type !== NetworkStateType.NONE),
};
