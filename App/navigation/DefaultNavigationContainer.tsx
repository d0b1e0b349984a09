/*
 * Sets up what surrounds the screens: the navigation container with the app's colours, and next to
 * it the pane for second taps and the toast host. These two come after the container and outside
 * it, so they don't belong to a screen and stay mounted when the route changes. `navigationRef`
 * lets code outside the components navigate.
 */
import {DefaultTheme, type InitialState, NavigationContainer} from '@react-navigation/native';
import {type ReactNode, useEffect, useMemo} from 'react';

import {navigationRef} from '@/core/navigation/navigate';
import {SecondTapPane} from '@/core/touch/SecondTapPane';
import {registerToast} from '@/shared/toasts/toast';
import {ToastHost} from '@/shared/toasts/ToastHost';
import {ToastUtil} from '@/shared/toasts/ToastUtil';
import {Colors} from '@/theme/Colors';
import {useTemaService} from '@/theme/useTemaService';
import {followBrowser} from './browserAddress';
import {useScreenChange} from './useScreenChange';

interface Props {
  children: ReactNode;
  /** Only tests set it. */
  initialState?: InitialState;
}

export function DefaultNavigationContainer({children, initialState}: Props) {
  const {
    colors: {background, surface},
  } = useTemaService();
  // The memo keeps the same theme object until one of the two colours changes; a new object on
  // each render would redraw whatever reads the navigation theme.
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      dark: true,
      colors: {...DefaultTheme.colors, primary: Colors.cello, background, card: surface},
    }),
    [background, surface],
  );
  // The empty list runs this once after mounting. React treats a function that it returns as the
  // cleanup.
  useEffect(followBrowser, []);

  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        initialState={initialState}
        theme={theme}
        documentTitle={{enabled: false}}
        {...useScreenChange()}>
        {children}
      </NavigationContainer>
      <SecondTapPane />
      <ToastHost ref={registerToast} renderTypes={ToastUtil.renderTypes} />
    </>
  );
}
