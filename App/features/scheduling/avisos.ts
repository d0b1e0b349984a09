import {hostNoTopo} from '../../shared/toasts/hostNoTopo';
import {toast} from '../../shared/toasts/toast';
import {ToastUtil} from '../../shared/toasts/ToastUtil';

/** How a booking, change or cancellation ended. */
export const avisos = {
  /** Over the screens: the sheets close with the success. */
  sucesso: (dsSubtitulo: string) =>
    ToastUtil.mostrar({
      dsTitulo: 'Sucesso!',
      dsSubtitulo,
      config: ToastUtil.getSuccessConfig,
      ref: toast,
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
