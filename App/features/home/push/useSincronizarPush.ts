import {useEffect} from 'react';

import {keyValue} from '../../../core/platform/storage/keyValue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {session} from '../../../core/session/session';
import {PushNotificationService} from './PushNotificationService';

async function sincronizar(cdUsuario: string) {
  const sessionNumber = session.number();
  const [[, playerId], [, msToken]] = await keyValue.multiGet(['playerId', 'msToken']);
  if (playerId && msToken && session.isCurrent(sessionNumber))
    await PushNotificationService().criarPlayer(playerId, cdUsuario);
}

/** Tells the university that this phone's notifications are for the signed-in student. */
export function useSincronizarPush() {
  const {cdUsuario} = useGlobalContextService();
  useEffect(() => {
    if (cdUsuario) sincronizar(cdUsuario).catch(() => undefined);
  }, [cdUsuario]);
}
