import {pause} from '../../core/hooks/pause';
import {SLIDE_MS} from '../../shared/sheets/useSheetPhase';

/** Between the success and the list the toast can be read. */
export const esperarAviso = () => pause(1000);

/** Until a sheet that has been closed is out of sight: its button stays busy for as long. */
export const esperarFolha = () => pause(SLIDE_MS);
