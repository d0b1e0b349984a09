import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {announceSave} from '../../../core/hooks/useReloadAfterSave';
import {navigateDoInicio} from '../../../core/navigation/navigate';

/** Opens a fresh exam list, which loads. */
export const abrirListagem = () =>
  navigateDoInicio('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});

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
