import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {reset} from '../../../core/navigation/navigate';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {desistirDoLogin, sairDoLogin} from '../chain/abrirTelaDeLogin';
import {useLoginService} from '../chain/useLoginService';

/** Signs in the student who never signed out; anybody else gets the login screen. */
export function useSplashScreenState() {
  const {flAppInicializado, flLoginAberto, username, password} = useGlobalContextService();
  const {realizarLogin} = useLoginService();
  const navigation = useNavigation();

  // Decided once: the login itself changes the credentials.
  const decidir = useEffectEvent(() => {
    if (username && password && flLoginAberto) realizarLogin(username, password).catch(desistirDoLogin);
    else reset('LoginScreen');
  });
  useEffect(() => {
    if (flAppInicializado) decidir();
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
