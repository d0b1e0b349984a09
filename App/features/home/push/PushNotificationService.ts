/*
 * Reports push events to the gateway: the registration of a device for a user, and the receipt or
 * opening of a notification. Incomplete data is dropped without an error.
 */
import {gatewayApi} from '@/api/gateway/GatewayApi';
import type {PushPlayerLog} from '@/api/gateway/push';
import {DeviceInfoService} from '@/core/device/DeviceInfoService';

type Text = string | null | undefined;

export function PushNotificationService() {
  const api = gatewayApi();

  // Takes the kind of event first and returns the function that logs it. Nobody waits for the
  // request.
  const log =
    (tpPlayerLogAcao: PushPlayerLog['tpPlayerLogAcao']) =>
    (idIntegracao: Text, dsDescricao: Text, dsTitulo?: string): void => {
      if (idIntegracao && dsDescricao)
        void api.createPushNotificationLogPlayer({idIntegracao, dsDescricao, dsTitulo, tpPlayerLogAcao});
    };

  return {
    async criarPlayer(idIntegracao: Text, cdUsuario: Text) {
      if (idIntegracao == null || cdUsuario == null) return undefined;
      // Despite their names, these two are used as values, not called.
      const {getUniqueId, getSystemVersion} = DeviceInfoService.create();
      return api.createPushNotificationPlayer({
        idIntegracao,
        cdUsuario,
        cdDispositivo: getUniqueId,
        tpPlataforma: 'MOBILE_ANDROID',
        dsVersao: getSystemVersion,
        dhUpdate: null,
      });
    },
    logAbriuPush: log('NOTIFICATION_OPENED'),
    logRecebeuPush: log('NOTIFICATION_RECEIVED'),
  };
}
