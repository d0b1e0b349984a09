import {toast, type ToastHostRef, type ToastRef} from './toast';

const sheetHosts: ToastRef[] = [];

/**
 * Returns the toast host whose toasts are visible now: that of the topmost open sheet, or that of the whole app if no
 * sheet is open.
 */
export const topHost = (): ToastHostRef | null => sheetHosts.at(-1)?.current ?? toast;

/**
 * Makes `topHost` return the toast host of a sheet that has just opened. Call the returned function when the sheet
 * closes.
 */
export function addSheetHost(host: ToastRef): () => void {
  sheetHosts.push(host);
  return () => void sheetHosts.splice(sheetHosts.indexOf(host), 1);
}
