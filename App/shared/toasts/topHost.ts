import {toast, type ToastHostRef, type ToastRef} from './toast';

const sheetHosts: ToastRef[] = [];

/** Where a toast can be read now: on the topmost open sheet, without one over the screens. */
export const topHost = (): ToastHostRef | null => sheetHosts.at(-1)?.current ?? toast;

/** A sheet opens; the function given back tells that it closes. */
export function addSheetHost(host: ToastRef): () => void {
  sheetHosts.push(host);
  return () => void sheetHosts.splice(sheetHosts.indexOf(host), 1);
}
