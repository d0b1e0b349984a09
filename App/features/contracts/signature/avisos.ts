import {toast} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';

const {getErrorConfig, getWarningConfig, mostrar} = ToastUtil;

/** Shown over the whole app: the screen may go away at once. */
export const avisos = {
  semContrato: () =>
    mostrar({
      dsTitulo: 'Não foi possível abrir o contrato',
      dsSubtitulo: 'Tente novamente mais tarde.',
      config: getErrorConfig,
      ref: toast,
    }),
  semAssinatura: () =>
    mostrar({
      dsTitulo: 'Erro! Tente novamente mais tarde!',
      dsSubtitulo: 'Tivemos um problema ao salvar a sua assinatura!',
      config: getErrorConfig,
      ref: toast,
    }),
  semTicket: () =>
    mostrar({
      dsTitulo: 'Aviso!',
      dsSubtitulo: 'Tivemos um problema ao criar seu ticket.',
      config: getWarningConfig,
      ref: toast,
    }),
};
