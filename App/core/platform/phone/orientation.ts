/*
 * Locks the screen to one side or frees it again; callers neither wait for this nor hear of a
 * failure.
 */
import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';

import {quietly} from '../../basics/quietly';

export type Side = 'portrait' | 'landscape';

/**
 * Portrait means upright only, while landscape allows both directions.
 */
const locks = {portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE};

export const orientation = {
  lock: (side: Side): void => quietly(() => lockAsync(locks[side])),
  unlock: (): void => quietly(unlockAsync),
};
