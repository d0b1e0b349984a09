import {SLIDE_MS} from '../../shared/sheets/useSheetPhase';

const esperar = (milissegundos: number) => new Promise(resolve => setTimeout(resolve, milissegundos));

/** Between the success and the list the toast can be read. */
export const esperarAviso = () => esperar(1000);

/** Until a sheet that has been closed is out of sight: its button stays busy for as long. */
export const esperarFolha = () => esperar(SLIDE_MS);
