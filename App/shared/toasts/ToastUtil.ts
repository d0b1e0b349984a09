/*
 * Builds toast configs and hands them to a host. A caller passes one of the makers as `config`,
 * and `mostrar` finds the host, calls the maker and shows the result, while `show` sends a bare
 * message without a config.
 */
import {renderTypes} from './renderTypes';
import {toast, type ToastConfig, type ToastHostRef, type ToastRef, type ToastType} from './toast';

type ConfigMaker = (titulo?: string, duration?: number) => ToastConfig;

interface ShowOptions {
  dsTitulo?: string;
  dsSubtitulo?: string;
  config: ConfigMaker;
  ref?: ToastRef | ToastHostRef | null;
  duration?: number;
}

const getConfig = (type?: ToastType, title = '', duration = 2000): ToastConfig => ({
  type: type || 'info',
  animationDuration: 100,
  duration,
  data: {title},
});

/**
 * An omitted title or duration stays undefined here, so the defaults of `getConfig` apply.
 */
const configOf =
  (type: ToastType): ConfigMaker =>
  (titulo, duration) =>
    getConfig(type, titulo, duration);

/**
 * The `current` key marks a holder, even an empty one: `{current: null}` gives null, not the
 * app-wide host.
 */
const hostOf = (ref: ShowOptions['ref']) => (ref && 'current' in ref ? ref.current : ref);

export const ToastUtil = {
  getConfig,
  getSuccessConfig: configOf('success'),
  getInfoConfig: configOf('info'),
  getErrorConfig: configOf('error'),
  getWarningConfig: configOf('warning'),
  renderTypes,

  mostrar({dsTitulo, dsSubtitulo = '', config, ref, duration}: ShowOptions) {
    try {
      // Without a host, `config` isn't called either.
      hostOf(ref)?.show(dsSubtitulo, config(dsTitulo, duration));
    } catch {
      // A toast that can't be shown must not stop the action that it reports on.
    }
  },

  // Unlike `mostrar`, falls back to the app-wide host when the holder is missing or empty.
  show(message: string, ref?: ToastRef | null) {
    (ref?.current ?? toast)?.show(message);
  },
};
