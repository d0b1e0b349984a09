/*
 * Supplies the toasts for downloads and for posted forms, with their wording and style in one
 * place. Callers pick an entry by name, in one case by a name computed at run time, and every
 * entry ends in the same inner function.
 */
import {toast, type ToastRef} from '../toasts/toast';
import {ToastUtil} from '../toasts/ToastUtil';
import {TRANSFER_FAILED} from './texts';

const {getErrorConfig, getInfoConfig, getSuccessConfig, getWarningConfig} = ToastUtil;

export function downloadNotices(toastRef?: ToastRef) {
  // Looks up the host for each notice, not once, because `current` can change while a download
  // runs.
  const show = (config: typeof getErrorConfig, dsTitulo: string, dsSubtitulo?: string) =>
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config, ref: toastRef?.current ?? toast});
  return {
    noLink: () =>
      show(getErrorConfig, 'Link não encontrado', 'Por favor, recarregue os dados e tente novamente.'),
    started: () =>
      show(
        getWarningConfig,
        'Download iniciado!',
        'Isso pode levar levar alguns minutos dependendo da conexão.',
      ),
    message: (message: string) => show(getInfoConfig, 'Aviso!', message),
    success: () => show(getSuccessConfig, 'Sucesso!', 'O arquivo foi transferido'),
    // With TRANSFER_FAILED as the message, only the title carries it.
    failure: (message = '') =>
      show(getErrorConfig, TRANSFER_FAILED, message === TRANSFER_FAILED ? '' : message),
    // `baixarAbrirArquivo` reaches this key and `linkInvalido` through its `Refusal` strings.
    semPermissao: () =>
      show(
        getErrorConfig,
        'Permissões necessárias.',
        'É necessário que o Norvel tenha permissões de armazenamento',
      ),
    linkInvalido: () =>
      show(getErrorConfig, 'Falha ao baixar.', 'O link de download é inválido, por favor, tente novamente.'),
    noViewer: () =>
      show(
        getWarningConfig,
        'Arquivo transferido.',
        'Caso o arquivo não abra automaticamente, verifique na pasta de Downloads do seu dispositivo',
      ),
  };
}
