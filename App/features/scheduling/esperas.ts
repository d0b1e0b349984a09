import {pause} from '@/core/basics/pause';
import {SLIDE_MS} from '@/shared/sheets/useSheetPhase';

export const darTempoDeLerAviso = () => pause(1000);

/** A button on the sheet stays busy until the sheet has closed, so that it can't be pressed again. */
export const esperarFolha = () => pause(SLIDE_MS);
