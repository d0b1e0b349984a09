import {useEffect, useRef} from 'react';

import {buscarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {screenEvents} from '@/core/log/screenEvents';
import {useMenuService} from '@/navigation/menu/useMenuService';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {useSincronizarPush} from '../push/useSincronizarPush';
import {useAcessoInternetPatrocinada} from '../sponsored/useAcessoInternetPatrocinada';
import {usePerguntaAoSair} from './usePerguntaAoSair';

const {useLogOpening} = screenEvents('HomeScreen');

/**
 * Starts the background work that is due each time the home screen opens, such as registering the phone for
 * notifications. Also tells which of the optional banners are shown.
 */
export function useHomeScreenState() {
  const toastRef = useRef<ToastHostRef>(null);
  // `useMenuService` also loads the list of features that the university has turned on or off. The other parts of
  // this screen read that list from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useAcessoInternetPatrocinada(toastRef);
  useSincronizarPush();
  useLogOpening();
  useEffect(() => void buscarRotasLormi(), []);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}
