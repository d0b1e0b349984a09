import {getNetworkStateAsync, NetworkStateType} from 'expo-network';

import {answerOr} from '../../basics/quietly';

export const network = {
  /**
   * False only if the phone certainly has no connection. The library's own `isConnected` isn't used, because it is
   * also false when the phone can't tell, or has a kind of connection that the library doesn't know.
   */
  isConnected: (): Promise<boolean> =>
    answerOr(true, async () => (await getNetworkStateAsync()).type !== NetworkStateType.NONE),
};
