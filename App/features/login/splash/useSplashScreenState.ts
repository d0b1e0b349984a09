import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {unawaited} from '@/core/basics/unawaited';
import {navigationRef, reset} from '@/core/navigation/navigate';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {desistirDoLogin, sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useLoginService} from '../chain/useLoginService';
import {lembrarLogin} from './lembrarLogin';

export function useSplashScreenState() {
  const {flAppInicializado, isLoginOpen, username, password} = useGlobalContextService();
  const {realizarLogin} = useLoginService();
  const navigation = useNavigation();

  const credenciais = isLoginOpen && username && password ? {username, password} : null;

  // If this early load fails, the code is loaded when the login screen opens.
  useState(() => {
    if (flAppInicializado && !credenciais) import('../landing/AutenticacaoScreen').catch(() => undefined);
  });

  // Only once: the login itself changes the stored credentials, which must not start a second login.
  const decidir = useEffectEvent(() => {
    if (!credenciais) return reset('LoginScreen');
    const {username: nome, password: senha} = credenciais;
    realizarLogin(nome, senha).then(flEntrou => {
      if (flEntrou) void unawaited(lembrarLogin(nome));
    }, desistirDoLogin);
  });
  useEffect(() => {
    if (!flAppInicializado) return undefined;
    // At the app's start the effects of a screen run before those of the navigation container.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', () => decidir());
    decidir();
    return undefined;
  }, [flAppInicializado]);

  // Nothing more would happen here if the student came back with the back button.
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
