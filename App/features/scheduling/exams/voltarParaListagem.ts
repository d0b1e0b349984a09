import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {navigateDoInicio} from '../../../core/navigation/navigate';
import {SLIDE_MS} from '../../../shared/sheets/useSheetPhase';

/** Opens a fresh exam list, which loads. */
export const abrirListagem = () =>
  navigateDoInicio('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});

const esperar = (milissegundos: number) => new Promise(resolve => setTimeout(resolve, milissegundos));

/** Between the success and the list the toast can be read. */
export const esperarAviso = () => esperar(1000);

/** Until a sheet that has been closed is out of sight. */
export const esperarFolha = () => esperar(SLIDE_MS);

/**
 * Leads from the slots back to the list: at once, or when the student is back on them. When the slots have gone the
 * list that lies open loads again.
 */
export function useVoltarParaListagem(): () => void {
  const voltar = useWhenOnTop(abrirListagem);
  return () => {
    announceSave();
    voltar();
  };
}
