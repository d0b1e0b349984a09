import {pause} from '@/core/basics/pause';
import {SLIDE_MS} from '@/shared/sheets/useSheetPhase';

/** Waits a second, so that the student can read the message before the screen changes. */
export const esperarAviso = () => pause(1000);

/**
 * Waits until the animation with which a sheet closes has ended. The sheet's button stays busy until then, so that it
 * can't be pressed again.
 */
export const esperarFolha = () => pause(SLIDE_MS);
