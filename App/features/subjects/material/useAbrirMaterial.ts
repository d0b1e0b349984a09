import {useBusyItems} from '../../../core/hooks/useBusyItems';
import {useDownloadState} from '../../../shared/files/useDownloadState';
import {toast, type ToastRef} from '../../../shared/toasts/toast';
import {ToastUtil} from '../../../shared/toasts/ToastUtil';

/**
 * Opens the files of a list with `abrir`. Until `abrir` has ended, the file's row shows as busy and the file can't be
 * opened a second time.
 */
export function useAbrirMaterial<T extends object>(
  toastRef: ToastRef | undefined,
  abrir: (item: T) => Promise<void>,
) {
  const {ocupados, ocupar, liberar} = useBusyItems<T>();

  const onItemPress = async (item: T) => {
    if (!ocupar(item)) {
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
      liberar(item);
    }
  };
  return {ocupados, onItemPress};
}

/**
 * Downloads a file and opens it. Resolves when the file is open, or when the download has failed and the student has
 * been told.
 */
export function useBaixarMaterial(toastRef?: ToastRef) {
  const {baixarAbrirArquivo} = useDownloadState();
  return (dsUrl: string | undefined, nmArquivo: string, onFalha?: () => void) =>
    new Promise<void>(onFim => void baixarAbrirArquivo({dsUrl, nmArquivo, toastRef, onFalha, onFim}));
}
