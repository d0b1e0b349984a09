import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';

import {navigationRef, reset} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {unawaited} from '../../../core/session/unawaited';
import {desistirDoLogin, sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useLoginService} from '../chain/useLoginService';
import {lembrarLogin} from './lembrarLogin';

/** Signs in the student who never signed out; anybody else gets the login screen. */
export function useSplashScreenState() {
  const {flAppInicializado, flLoginAberto, username, password} = useGlobalContextService();
  const {realizarLogin} = useLoginService();
  const navigation = useNavigation();

  const credenciais = flLoginAberto && username && password ? {username, password} : null;

  // Begun while this screen is still being drawn. One that fails is tried again when the login screen opens.
  useState(() => {
    if (flAppInicializado && !credenciais) import('../landing/AutenticacaoScreen').catch(() => undefined);
  });

  // Decided once: the login itself changes the credentials.
  const decidir = useEffectEvent(() => {
    if (!credenciais) return reset('LoginScreen');
    const {username: nome, password: senha} = credenciais;
    realizarLogin(nome, senha).then(flEntrou => {
      if (flEntrou) void unawaited(lembrarLogin(nome));
    }, desistirDoLogin);
  });
  useEffect(() => {
    if (!flAppInicializado) return undefined;
    // Of the first drawing's effects those of a screen come before the container's.
    if (!navigationRef.isReady()) return navigationRef.addListener('ready', () => decidir());
    decidir();
    return undefined;
  }, [flAppInicializado]);

  // Uncovered again by the back button it has nothing left to do.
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
