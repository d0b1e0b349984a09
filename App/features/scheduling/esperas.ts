import {pause} from '../../core/hooks/pause';
import {SLIDE_MS} from '../../shared/sheets/useSheetPhase';

/** Waits a second, so that the student can read the message before the screen changes. */
export const esperarAviso = () => pause(1000);

/** Waits until a closed sheet has slid out of sight. The sheet's button stays busy for that time. */
export const esperarFolha = () => pause(SLIDE_MS);
