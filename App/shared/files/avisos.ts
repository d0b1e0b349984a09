/*
 * Builds the toasts that tell the student how a transfer goes. Each entry pairs one style with a
 * Portuguese text and passes both to one inner function, which shows them. Nothing is kept between
 * calls, and no entry depends on another having run before.
 */
import {toast, type ToastRef} from '../toasts/toast';
import {ToastUtil} from '../toasts/ToastUtil';
import {FALHA_TRANSFERENCIA} from './textos';

const {getErrorConfig, getInfoConfig, getSuccessConfig, getWarningConfig} = ToastUtil;

/** The notices of downloads: on the host that the caller's holder has, else over the whole app. */
export function avisosDe(toastRef?: ToastRef) {
  // The holder is read at the moment of showing, so a host mounted after `avisosDe` was called
  // still gets the notice; an empty holder falls back to `toast`.
  const aviso = (config: typeof getErrorConfig, dsTitulo: string, dsSubtitulo?: string) =>
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config, ref: toastRef?.current ?? toast});
  return {
    semLink: () =>
      aviso(getErrorConfig, 'Link não encontrado', 'Por favor, recarregue os dados e tente novamente.'),
    iniciado: () =>
      aviso(
        getWarningConfig,
        'Download iniciado!',
        'Isso pode levar levar alguns minutos dependendo da conexão.',
      ),
    mensagem: (mensagem: string) => aviso(getInfoConfig, 'Aviso!', mensagem),
    sucesso: () => aviso(getSuccessConfig, 'Sucesso!', 'O arquivo foi transferido'),
    // A message equal to the title would say the same sentence twice, so it is dropped.
    falha: (mensagem = '') =>
      aviso(getErrorConfig, FALHA_TRANSFERENCIA, mensagem === FALHA_TRANSFERENCIA ? '' : mensagem),
    semPermissao: () =>
      aviso(
        getErrorConfig,
        'Permissões necessárias.',
        'É necessário que o Norvel tenha permissões de armazenamento',
      ),
    linkInvalido: () =>
      aviso(getErrorConfig, 'Falha ao baixar.', 'O link de download é inválido, por favor, tente novamente.'),
    semVisualizador: () =>
      aviso(
        getWarningConfig,
        'Arquivo transferido.',
        'Caso o arquivo não abra automaticamente, verifique na pasta de Downloads do seu dispositivo',
      ),
  };
}
