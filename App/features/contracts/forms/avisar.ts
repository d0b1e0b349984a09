import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';

const {getErrorConfig, getSuccessConfig, mostrar} = ToastUtil;

/** Shows an error message over the whole app, so that it stays visible if the screen closes right after. */
export const avisarErro = (dsSubtitulo: string) =>
  mostrar({dsTitulo: 'Erro!', dsSubtitulo, config: getErrorConfig, ref: toast});

export const avisarSucesso = (dsSubtitulo: string) =>
  mostrar({dsTitulo: 'Sucesso!', dsSubtitulo, config: getSuccessConfig, ref: toast});
