import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';

import {quietly} from '../quietly';

export type Side = 'portrait' | 'landscape';

const locks = {portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE};

/** How the screen is turned, whichever way the phone is held. */
export const orientation = {
  lock: (side: Side): void => quietly(() => lockAsync(locks[side])),
  /** The screen turns with the phone again. */
  unlock: (): void => quietly(unlockAsync),
};
