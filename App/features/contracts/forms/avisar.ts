import {toast} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';

const {getErrorConfig, getSuccessConfig, mostrar} = ToastUtil;

/** Shown over the whole app: the screen may go away at once. */
export const avisarErro = (dsSubtitulo: string) =>
  mostrar({dsTitulo: 'Erro!', dsSubtitulo, config: getErrorConfig, ref: toast});

export const avisarSucesso = (dsSubtitulo: string) =>
  mostrar({dsTitulo: 'Sucesso!', dsSubtitulo, config: getSuccessConfig, ref: toast});
