import {useEffect, useRef} from 'react';

import {eventosDaTela} from '../../../core/log/eventosDaTela';
import {useMenuService} from '../../../navigation/menu/useMenuService';
import type {ToastHostRef} from '../../../shared/toasts/toast';
import {buscarRotasLormi} from '../../../api/kestraboni/rotasLormi';
import {useSincronizarPush} from '../push/useSincronizarPush';
import {useAcessoInternetPatrocinada} from '../sponsored/useAcessoInternetPatrocinada';
import {usePerguntaAoSair} from './usePerguntaAoSair';

const {useAcessoTela} = eventosDaTela('HomeScreen');

/** What each opening of the home screen sets going behind its blocks. */
export function useHomeScreenState() {
  const toastRef = useRef<ToastHostRef>(null);
  // Also refreshes the service switches, which the blocks read from the context.
  const {flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro} = useMenuService();

  usePerguntaAoSair();
  useAcessoInternetPatrocinada(toastRef);
  useSincronizarPush();
  useAcessoTela();
  useEffect(() => void buscarRotasLormi(), []);

  return {toastRef, flMostrarConhecaEad, flMostrarConhecaPosMedicina, flMostrarEspacoCalouro};
}
