import {useEffect, useRef} from 'react';

import {buscarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {screenEvents} from '../../../core/log/screenEvents';
import {useMenuService} from '../../../navigation/menu/useMenuService';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {useSincronizarPush} from '../push/useSincronizarPush';
import {useAcessoInternetPatrocinada} from '../sponsored/useAcessoInternetPatrocinada';
import {usePerguntaAoSair} from './usePerguntaAoSair';

const {useLogOpening} = screenEvents('HomeScreen');

/**
 * Does in the background what is due each time the home screen opens, and tells which of the optional banners to
 * show.
 */
export function useHomeScreenState() {
  const toastRef = useRef<ToastHostRef>(null);
  // This also loads the service switches again, which the parts of the screen read from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useAcessoInternetPatrocinada(toastRef);
  useSincronizarPush();
  useLogOpening();
  useEffect(() => void buscarRotasLormi(), []);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}
