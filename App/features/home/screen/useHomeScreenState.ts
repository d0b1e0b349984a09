import {useEffect, useRef} from 'react';

import {useBackButton} from '../../../core/hooks/useBackButton';
import {useOnTop} from '../../../core/hooks/useOnTop';
import {backButton} from '../../../core/platform/backButton';
import {dialog} from '../../../core/platform/dialog';
import {useMenuService} from '../../../navigation/menu/useMenuService';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {useHomeScreenLogState} from './useHomeScreenLogState';

/** What an opening of the home screen sets going behind its blocks. */
export function useHomeScreenState() {
  const toastRef = useRef<ToastHostRef>(null);
  const {acessoTela} = useHomeScreenLogState();
  // Refreshes the service switches, too, which every block reads from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useEffect(() => void acessoTela(), [acessoTela]);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}

function usePerguntaAoSair() {
  const isOnTop = useOnTop();
  useBackButton(() => {
    if (!isOnTop()) return false;
    dialog.alert('Deseja minimizar?', 'Deseja realmente minimizar o app?', [
      {text: 'Cancelar', style: 'cancel'},
      {text: 'Sim, desejo', onPress: backButton.leaveApp},
    ]);
    return true;
  });
}
