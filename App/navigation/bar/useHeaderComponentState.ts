/*
 * Keeps the state behind the app bar: whether the menu is open, and the ref through which the
 * privacy sheet is opened. The handlers differ in when they close the menu: after navigating,
 * before opening the sheet, or once the sign-out has finished.
 */
import {useRef, useState} from 'react';

import {navigate} from '@/core/navigation/navigate';
import type {RouteArgs, RouteName} from '@/core/navigation/routeTypes';
import {backButton} from '@/core/platform/back/backButton';
import {sponsoredData} from '@/core/platform/services/sponsoredData';
import {useUserUtil} from '@/core/profile/useUserUtil';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {signOut, useIsSigningOut} from '../signOut';

export function useHeaderComponentState() {
  const {isEAD, isHibrido, isPresencial} = useUserUtil();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const bottomSheetPoliticaPrivacidadeRef = useRef<BottomSheetRef>(null);
  const onFecharMenu = () => setIsMenuOpen(false);

  /** The menu closes last, so that the old screen doesn't appear in between. */
  const onRedirecionarTelaClick = <N extends RouteName>(name: N, ...params: RouteArgs<N>) => {
    navigate(name, ...params);
    onFecharMenu();
  };

  return {
    flMenuVisivel: isMenuOpen,
    onAbrirMenu: () => setIsMenuOpen(true),
    onFecharMenu,
    onRedirecionarTelaClick,
    onAbrirModalPrivacidade: () => {
      // The menu closes first here, so that it doesn't stay open along with the sheet.
      onFecharMenu();
      bottomSheetPoliticaPrivacidadeRef.current?.open();
    },
    // Until the promise resolves the menu stays open and can show that the sign-out is running.
    onSairPress: () => signOut().then(onFecharMenu),
    /** The icon leaves the screen, so a handler for going back may prevent the sign-out. */
    onCloseScreenPress: () => {
      // A true result means that a handler took the press, so the sign-out is skipped.
      if (!backButton.press()) void signOut();
    },
    isSigningOut: useIsSigningOut(),
    hasSponsoredData: sponsoredData.isAvailable() && (isEAD() || isHibrido() || isPresencial()),
    bottomSheetPoliticaPrivacidadeRef,
  };
}
