import {getNetworkStateAsync, NetworkStateType} from 'expo-network';

import {answerOr} from '../../basics/quietly';

export const network = {
  /** The library's own `isConnected` is also false when the phone can't tell, and would block the sign-in. */
  isConnected: (): Promise<boolean> =>
    answerOr(true, async () => (await getNetworkStateAsync()).type !== NetworkStateType.NONE),
};
