/*
 * Starts the background work of the home screen and returns what it needs to render: the toast
 * reference and three flags for optional banners.
 */
import {useEffect, useRef} from 'react';

import {buscarRotasLormi} from '@/api/kestraboni/rotasLormi';
import {screenEvents} from '@/core/log/screenEvents';
import {useMenuService} from '@/navigation/menu/useMenuService';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {useSincronizarPush} from '../push/useSincronizarPush';
import {useAcessoInternetPatrocinada} from '../sponsored/useAcessoInternetPatrocinada';
import {usePerguntaAoSair} from './usePerguntaAoSair';

const {useLogOpening} = screenEvents('HomeScreen');

export function useHomeScreenState() {
  // Empty until `ToastHost` mounts, so it has to be read when a toast is due, not during the first
  // render.
  const toastRef = useRef<ToastHostRef>(null);
  // Also loads which services are switched on. Other parts of this screen read that from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useAcessoInternetPatrocinada(toastRef);
  useSincronizarPush();
  useLogOpening();
  // `void` discards the result, because React would take a returned value for a cleanup function.
  useEffect(() => void buscarRotasLormi(), []);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}
