import type {Ending} from '@/core/hooks/useSendAndTell';
import {showErrorToast} from '@/shared/toasts/showToast';
import {topHost} from '@/shared/toasts/topHost';

/** The sheet on top would hide a toast over the screens. */
export const problema = (dsMotivo: string): Ending => ({
  message: ['Ocorreu um problema', dsMotivo],
  show: (dsTitulo, dsTexto) => showErrorToast(dsTitulo, dsTexto, topHost()),
});
