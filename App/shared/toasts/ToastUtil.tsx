import type {ToastConfig, ToastHostRef, ToastRef, ToastType} from './toast';
import {toast} from './toast';
import {type ToastRenderTypes, renderTypes} from './renderTypes';

type ConfigMaker = (titulo?: string, duration?: number) => ToastConfig;

interface MostrarOptions {
  dsTitulo?: string;
  dsSubtitulo?: string;
  config: ConfigMaker;
  /** A view's holder, or the app-wide `toast`. */
  ref?: ToastRef | ToastHostRef | null;
  duration?: number;
}

const getConfig = (type?: ToastType, title = '', duration = 2000): ToastConfig => ({
  type: type || 'info',
  animationDuration: 100,
  duration,
  data: {title},
});

const hostOf = (ref: MostrarOptions['ref']) => (ref && 'current' in ref ? ref.current : ref);

export const ToastUtil = {
  getConfig,
  getSuccessConfig: ((title, duration) => getConfig('success', title, duration)) as ConfigMaker,
  getInfoConfig: ((title, duration) => getConfig('info', title, duration)) as ConfigMaker,
  getErrorConfig: ((title, duration) => getConfig('error', title, duration)) as ConfigMaker,
  getWarningConfig: ((title, duration) => getConfig('warning', title, duration)) as ConfigMaker,
  renderTypes: renderTypes satisfies ToastRenderTypes,

  /** Shows nothing when `ref` holds no host: a caller without one passes `toast`. */
  mostrar({dsTitulo, dsSubtitulo = '', config, ref, duration}: MostrarOptions) {
    try {
      hostOf(ref)?.show(dsSubtitulo, config(dsTitulo, duration));
    } catch {
      // A notice that cannot be drawn must not break what it reports on.
    }
  },

  show(message: string, ref?: ToastRef | null) {
    (ref?.current ?? toast)?.show(message);
  },
};
