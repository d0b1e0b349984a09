import type {useHoldScreen} from '../../core/hooks/useHoldScreen';
import {juntar} from '../../core/texts/juntar';
import {hostNoTopo} from '../../shared/toasts/hostNoTopo';
import {toast, type ToastHostRef} from '../../shared/toasts/toast';
import {ToastUtil} from '../../shared/toasts/ToastUtil';

/** How a booking, change or cancellation ended. Whoever has left by then reads in a dialog what it belongs to. */
export const avisosDe = (nome: string | null | undefined, tellIfAway: ReturnType<typeof useHoldScreen>) => ({
  /** Over the screens, as the sheets close with the success; or on that of a sheet which stays. */
  sucesso(dsSubtitulo: string, host: ToastHostRef | null = toast): void {
    if (tellIfAway(dsSubtitulo, nome ?? undefined)) return;
    ToastUtil.mostrar({dsTitulo: 'Sucesso!', dsSubtitulo, config: ToastUtil.getSuccessConfig, ref: host});
  },
  /** On the sheet that has asked. */
  problema(dsSubtitulo: string): void {
    const dsTitulo = 'Ocorreu um problema';
    if (tellIfAway(dsTitulo, juntar(': ', nome, dsSubtitulo))) return;
    ToastUtil.mostrar({dsTitulo, dsSubtitulo, config: ToastUtil.getErrorConfig, ref: hostNoTopo()});
  },
});
