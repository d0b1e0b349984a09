/*
 * Shortcuts that show an error or a success through `ToastUtil.mostrar`.
 */
import {toast, type ToastHostRef, type ToastRef} from './toast';
import {ToastUtil} from './ToastUtil';

type Host = ToastHostRef | ToastRef | null;

/**
 * The default is read at each call and replaces only undefined: an explicit null shows nothing.
 */
export const showErrorToast = (dsTitulo: string, dsSubtitulo?: string, ref: Host = toast) =>
  ToastUtil.mostrar({dsTitulo, dsSubtitulo, config: ToastUtil.getErrorConfig, ref});

export const showSuccessToast = (dsTitulo: string, dsSubtitulo?: string, ref: Host = toast) =>
  ToastUtil.mostrar({dsTitulo, dsSubtitulo, config: ToastUtil.getSuccessConfig, ref});
