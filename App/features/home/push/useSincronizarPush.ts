import {useEffect} from 'react';

import {keyValue} from '../../../core/platform/storage/keyValue';
import {useGlobalContextService} from '../../../core/session/GlobalContextProvider';
import {naSessao} from '../../../core/session/naSessao';
import {PushNotificationService} from './PushNotificationService';

async function sincronizar(cdUsuario: string) {
  const isCurrent = naSessao();
  const [[, playerId], [, msToken]] = await keyValue.multiGet(['playerId', 'msToken']);
  if (playerId && msToken && isCurrent()) await PushNotificationService().criarPlayer(playerId, cdUsuario);
}

/** Tells the university that this phone's notifications are for the signed-in student. */
export function useSincronizarPush() {
  const {cdUsuario} = useGlobalContextService();
  useEffect(() => {
    if (cdUsuario) sincronizar(cdUsuario).catch(() => undefined);
  }, [cdUsuario]);
}
