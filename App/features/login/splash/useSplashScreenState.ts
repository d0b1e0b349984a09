import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {unawaited} from '@/core/basics/unawaited';
import {navigationRef, reset} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {desistirDoLogin, sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useLoginService} from '../chain/useLoginService';
import {lembrarLogin} from './lembrarLogin';

/** If the student hasn't signed out, signs them in again. Otherwise opens the login screen. */
export function useSplashScreenState() {
  const {flAppInicializado, isLoginOpen, username, password} = useGlobalContextService();
  const {realizarLogin} = useLoginService();
  const navigation = useNavigation();

  const credenciais = isLoginOpen && username && password ? {username, password} : null;

  // Starts to load the login screen's code early if that screen will be needed. If this fails, the code is loaded
  // when the screen opens.
  useState(() => {
    if (flAppInicializado && !credenciais) import('../landing/AutenticacaoScreen').catch(() => undefined);
  });

  // Runs only once, at the start. The login itself changes the stored credentials, and this must not start a second
  // login.
  const decidir = useEffectEvent(() => {
    if (!credenciais) return reset('LoginScreen');
    const {username: nome, password: senha} = credenciais;
    realizarLogin(nome, senha).then(flEntrou => {
      if (flEntrou) void unawaited(lembrarLogin(nome));
    }, desistirDoLogin);
  });
  useEffect(() => {
    if (!flAppInicializado) return undefined;
    // Waits until the navigation is ready. At the app's start the effects of a screen run before those of the
    // navigation container.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', () => decidir());
    decidir();
    return undefined;
  }, [flAppInicializado]);

  // If the student comes back to this screen with the back button, opens the login screen, because nothing more would
  // happen here.
  useEffect(() => {
    let flCoberta = false;
    const subscriptions = [
      navigation.addListener('blur', () => {
        flCoberta = true;
      }),
      navigation.addListener('focus', () => {
        if (flCoberta) void sairDoLogin();
      }),
    ];
    return () => subscriptions.forEach(unsubscribe => unsubscribe());
  }, [navigation]);

  return {onSairPress: sairDoLogin};
}
