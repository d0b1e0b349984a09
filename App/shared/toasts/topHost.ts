import {toast, type ToastHostRef, type ToastRef} from './toast';

const sheetHosts: ToastRef[] = [];

/**
 * If the top sheet's holder is empty, the app-wide host is used, not the sheet below.
 */
export const topHost = (): ToastHostRef | null => sheetHosts.at(-1)?.current ?? toast;

export function addSheetHost(host: ToastRef): () => void {
  sheetHosts.push(host);
  return () => void sheetHosts.splice(sheetHosts.indexOf(host), 1);
}
