import {toast} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import type {TelaDoFim} from './assinaturaEmCurso';

const {getErrorConfig, getWarningConfig, mostrar} = ToastUtil;

export const FALHA_DA_ASSINATURA = [
  'Erro! Tente novamente mais tarde!',
  'Tivemos um problema ao salvar a sua assinatura!',
] as const;

/** For a student who has left the screen before the signature ended. */
export const FIM_DA_ASSINATURA: Record<TelaDoFim, readonly [string, string]> = {
  AssinaturaConcluidaScreen: ['Contrato assinado!', 'Sua assinatura foi registrada com sucesso.'],
  DocumentosAssinaturaAguardandoScreen: [
    'Aguardando assinatura do responsável',
    'Enviamos o contrato para o e-mail do responsável legal cadastrado.',
  ],
};

const [dsTitulo, dsSubtitulo] = FALHA_DA_ASSINATURA;

/** These toasts lie over the whole app, so that they stay if the screen closes. */
export const avisos = {
  semContrato: () =>
    mostrar({
      dsTitulo: 'Não foi possível abrir o contrato',
      dsSubtitulo: 'Tente novamente mais tarde.',
      config: getErrorConfig,
      ref: toast,
    }),
  semAssinatura: () => mostrar({dsTitulo, dsSubtitulo, config: getErrorConfig, ref: toast}),
  semTicket: () =>
    mostrar({
      dsTitulo: 'Aviso!',
      dsSubtitulo: 'Tivemos um problema ao criar seu ticket.',
      config: getWarningConfig,
      ref: toast,
    }),
};
