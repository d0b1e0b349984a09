import {hostNoTopo} from '../../shared/toasts/hostNoTopo';
import {toast, type ToastHostRef} from '../../shared/toasts/toast';
import {ToastUtil} from '../../shared/toasts/ToastUtil';

/** How a booking, change or cancellation ended. */
export const avisos = {
  /** Over the screens, as the sheets close with the success; or on that of a sheet which stays. */
  sucesso: (dsSubtitulo: string, host: ToastHostRef | null = toast) =>
    ToastUtil.mostrar({
      dsTitulo: 'Sucesso!',
      dsSubtitulo,
      config: ToastUtil.getSuccessConfig,
      ref: host,
    }),
  /** On the sheet that lies on top by now. */
  problema: (dsSubtitulo: string) =>
    ToastUtil.mostrar({
      dsTitulo: 'Ocorreu um problema',
      dsSubtitulo,
      config: ToastUtil.getErrorConfig,
      ref: hostNoTopo(),
    }),
};
