import {toast, type ToastHostRef, type ToastRef} from './toast';

const folhas: ToastRef[] = [];

/** Where a toast can be read now: on the topmost open sheet, without one over the screens. */
export const hostNoTopo = (): ToastHostRef | null => folhas.at(-1)?.current ?? toast;

/** A sheet opens; the function given back tells that it closes. */
export function abriuFolha(host: ToastRef): () => void {
  folhas.push(host);
  return () => void folhas.splice(folhas.indexOf(host), 1);
}
