/*
 * Guards the opening of material against repeated presses and turns the download service's
 * callback into a promise.
 */
import {useBusyItems} from '@/core/hooks/useBusyItems';
import {useDownloadState} from '@/shared/files/useDownloadState';
import {toast, type ToastRef} from '@/shared/toasts/toast';
import {ToastUtil} from '@/shared/toasts/ToastUtil';

export function useAbrirMaterial<T extends object>(
  toastRef: ToastRef | undefined,
  abrir: (item: T) => Promise<void>,
) {
  const {busyKeys, claim, release} = useBusyItems<T>();

  const onItemPress = async (item: T) => {
    // A second press on a busy item does not start `abrir` again; it just shows a notice.
    if (!claim(item)) {
      ToastUtil.mostrar({
        dsTitulo: 'Por favor, aguarde.',
        dsSubtitulo: 'O arquivo já está sendo baixado.',
        config: ToastUtil.getInfoConfig,
        ref: toastRef?.current ?? toast,
      });
      return;
    }
    try {
      await abrir(item);
    } finally {
      // Runs after a failure as well, as the item would otherwise stay busy. The error still
      // reaches the caller.
      release(item);
    }
  };
  return {ocupados: busyKeys, onItemPress};
}

export function useBaixarMaterial(toastRef?: ToastRef) {
  const {baixarAbrirArquivo} = useDownloadState();
  // Resolves when `onEnd` is called, so awaiting it inside `abrir` keeps the item claimed during
  // the download.
  return (dsUrl: string | undefined, fileName: string, onFailure?: () => void) =>
    new Promise<void>(onEnd => void baixarAbrirArquivo({dsUrl, fileName, toastRef, onFailure, onEnd}));
}
