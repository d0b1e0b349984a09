import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';

import {quietly} from '../../basics/quietly';

export type Side = 'portrait' | 'landscape';

const locks = {portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE};

/** Turns the screen upright or sideways, regardless of how the student holds the phone. */
export const orientation = {
  lock: (side: Side): void => quietly(() => lockAsync(locks[side])),
  /** Lets the screen turn with the phone again. */
  unlock: (): void => quietly(unlockAsync),
};
