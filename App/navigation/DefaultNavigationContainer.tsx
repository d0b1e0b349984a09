import {DefaultTheme, type InitialState, NavigationContainer} from '@react-navigation/native';
import {type ReactNode, useEffect, useMemo} from 'react';

import {navigationRef} from '../core/navigation/navigate';
import {SecondTapPane} from '../core/touch/SecondTapPane';
import {registrarToast} from '../shared/toasts/toast';
import {ToastHost} from '../shared/toasts/ToastHost';
import {ToastUtil} from '../shared/toasts/ToastUtil';
import {Colors} from '../theme/Colors';
import {useTemaService} from '../theme/useTemaService';
import {seguirNavegador} from './enderecoDoNavegador';
import {useMudancaDeTela} from './useMudancaDeTela';

interface Props {
  children: ReactNode;
  /** The screens that lie open at the start, for tests. */
  initialState?: InitialState;
}

/** The root of all navigation, and the toasts above it. */
export function DefaultNavigationContainer({children, initialState}: Props) {
  const {
    colors: {background, surface},
  } = useTemaService();
  const theme = useMemo(
    () => ({
      ...DefaultTheme,
      dark: true,
      colors: {...DefaultTheme.colors, primary: Colors.cello, background, card: surface},
    }),
    [background, surface],
  );
  useEffect(seguirNavegador, []);

  return (
    <>
      <NavigationContainer
        ref={navigationRef}
        initialState={initialState}
        theme={theme}
        documentTitle={{enabled: false}}
        {...useMudancaDeTela()}>
        {children}
      </NavigationContainer>
      <SecondTapPane />
      <ToastHost ref={registrarToast} renderTypes={ToastUtil.renderTypes} />
    </>
  );
}
