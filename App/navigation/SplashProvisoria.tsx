import {useEffect} from 'react';

import {reset} from '../core/navigation/navigate';
import {hasUserPermission} from '../core/profile/currentProfile';
import {useGlobalContextService} from '../core/session/GlobalContextProvider';
import {SharedActivityIndicatorComponent} from '../shared/lists/SharedActivityIndicatorComponent';

/** Stands in for the splash screen until that is built: a stored session opens home, and nothing signs in. */
export default function SplashProvisoria() {
  const {flAppInicializado, idSessao, userDetail} = useGlobalContextService();
  useEffect(() => {
    if (flAppInicializado) reset(idSessao && hasUserPermission(userDetail) ? 'HomeScreen' : 'LoginScreen');
  }, [flAppInicializado, idSessao, userDetail]);
  return <SharedActivityIndicatorComponent style={{flex: 1}} />;
}
