/*
 * Registers the device's push identifier for the current student, once when the student is known
 * and again on each new subscription.
 */
import {useEffect} from 'react';

import {gatewayTokenStored} from '@/api/gateway/gatewayTokens';
import {push} from '@/core/platform/services/push';
import {keyValue} from '@/core/platform/storage/keyValue';
import {captureSession} from '@/core/session/captureSession';
import {useGlobalContextService} from '@/core/session/GlobalContextProvider';
import {PushNotificationService} from './PushNotificationService';

async function sincronizar(cdUsuario: string, novoId?: string) {
  // Captured before the waits, so nothing is sent if the session changes during them.
  const isCurrent = captureSession();
  await gatewayTokenStored();
  // A new subscription brings its own identifier; otherwise the stored one is used.
  const playerId = novoId ?? (await keyValue.get('playerId'));
  if (playerId && isCurrent()) await PushNotificationService().criarPlayer(playerId, cdUsuario);
}

export function useSincronizarPush() {
  const {cdUsuario} = useGlobalContextService();
  useEffect(() => {
    if (!cdUsuario) return undefined;
    // A failed registration is ignored and doesn't disturb the screen.
    const sincronizarAluno = (novoId?: string) => void sincronizar(cdUsuario, novoId).catch(() => undefined);
    sincronizarAluno();
    return push.onSubscription(sincronizarAluno);
  }, [cdUsuario]);
}
