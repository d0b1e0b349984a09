import {useEffect, useRef} from 'react';

import {useMenuService} from '../../../navigation/menu/useMenuService';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {buscarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useSincronizarPush} from '../push/useSincronizarPush';
import {useAcessoInternetPatrocinada} from '../sponsored/useAcessoInternetPatrocinada';
import {useHomeScreenLogState} from './useHomeScreenLogState';
import {usePerguntaAoSair} from './usePerguntaAoSair';

/** What each opening of the home screen sets going behind its blocks. */
export function useHomeScreenState() {
  const toastRef = useRef<ToastHostRef>(null);
  const {acessoTela} = useHomeScreenLogState();
  // Also refreshes the service switches, which the blocks read from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useAcessoInternetPatrocinada(toastRef);
  useSincronizarPush();
  useEffect(() => {
    void acessoTela();
    void buscarRotasLormi();
  }, [acessoTela]);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}
