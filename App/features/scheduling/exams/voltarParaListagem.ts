import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {navigateFromFirst} from '@/core/navigation/navigate';

/** Opens the list of exams and makes it load again. */
export const abrirListagem = () =>
  navigateFromFirst('AgendamentoAvaliacaoDigitalScreen', {refreshListagem: true});

/**
 * Leads from the screen with the slots back to the list of exams. If another screen covers the slots, this happens
 * when the student returns to them. If the student has closed the screen with the slots, the list only loads again.
 */
export function useVoltarParaListagem(): () => void {
  const voltar = useWhenOnTop(abrirListagem);
  return () => {
    announceSave();
    voltar();
  };
}
