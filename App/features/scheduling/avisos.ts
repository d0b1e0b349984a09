import type {useHoldScreen} from '@/core/hooks/useHoldScreen';
import {joinPresent} from '@/core/texts/joinPresent';
import {toast, type ToastHostRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {topHost} from '@/shared/toasts/topHost';

/**
 * Messages that tell how a booking, a change or a cancellation ended. A student who has left the screen gets a dialog
 * instead, which also contains `nome`, the name of the exam or class.
 */
export const avisosDe = (nome: string | null | undefined, tellIfAway: ReturnType<typeof useHoldScreen>) => ({
  /**
   * Shows a success message over the screens, because the sheets close after a success. If a sheet stays open, pass
   * its `host`, so that the message appears on that sheet.
   */
  sucesso(dsSubtitulo: string, host: ToastHostRef | null = toast): void {
    if (tellIfAway(dsSubtitulo, nome ?? undefined)) return;
    ToastUtil.mostrar({dsTitulo: 'Sucesso!', dsSubtitulo, config: ToastUtil.getSuccessConfig, ref: host});
  },
  /** Shows an error message on the sheet that is open. */
  problema(dsSubtitulo: string): void {
    const dsTitulo = 'Ocorreu um problema';
    if (tellIfAway(dsTitulo, joinPresent(': ', nome, dsSubtitulo))) return;
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config: ToastUtil.getErrorConfig, ref: topHost()});
  },
});
