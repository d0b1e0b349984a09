/*
 * Answers the back button with a question and leaves the app only if the student confirms.
 */
import {useHoldBack} from '@/core/hooks/useHoldBack';
import {backButton} from '@/core/platform/back/backButton';
import {dialog} from '@/core/platform/dialog';

export function usePerguntaAoSair() {
  useHoldBack(() => {
    dialog.alert('Deseja minimizar?', 'Deseja realmente minimizar o app?', [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'Sim, desejo', onPress: backButton.leaveApp},
    ]);
    // Returned at once, before the student has answered.
    return true;
  });
}
