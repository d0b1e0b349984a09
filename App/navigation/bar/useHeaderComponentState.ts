import {useRef, useState} from 'react';

import {navigate} from '../../core/navigation/navigate';
import type {RouteArgs, RouteName} from '../../core/navigation/routeTypes';
import {backButton} from '../../core/platform/back/backButton';
import {sponsoredData} from '../../core/platform/services/sponsoredData';
import {useUserUtil} from '../../core/profile/useUserUtil';
import type {BottomSheetRef} from '../../shared/sheets/SharedBottomSheetComponent';
import {sair, useSaindo} from '../sair';

export function useHeaderComponentState() {
  const {isEAD, isHibrido, isPresencial} = useUserUtil();
  const [flMenuVisivel, setFlMenuVisivel] = useState(false);
  const bottomSheetPoliticaPrivacidadeRef = useRef<BottomSheetRef>(null);
  const onFecharMenu = () => setFlMenuVisivel(false);

  /** A route first opens, then the menu closes over it. */
  const onRedirecionarTelaClick = <N extends RouteName>(name: N, ...params: RouteArgs<N>) => {
    navigate(name, ...params);
    onFecharMenu();
  };

  return {
    flMenuVisivel,
    onAbrirMenu: () => setFlMenuVisivel(true),
    onFecharMenu,
    onRedirecionarTelaClick,
    onAbrirModalPrivacidade: () => {
      onFecharMenu();
      bottomSheetPoliticaPrivacidadeRef.current?.open();
    },
    onSairPress: () => sair().then(onFecharMenu),
    /** The close icon leaves the screen too: whoever holds it against going back holds it here. */
    onFecharTelaPress: () => {
      if (!backButton.press()) void sair();
    },
    flSaindo: useSaindo(),
    flInternetPatrocinada: sponsoredData.isAvailable() && (isEAD() || isHibrido() || isPresencial()),
    bottomSheetPoliticaPrivacidadeRef,
  };
}
