import {path, raw} from '@/core/http/path';
import {GatewayApiPrefixes} from './GatewayApiPrefixes';
import type {GatewayClient} from './GatewayBaseApi';

interface PushPlayer {
  idIntegracao: string;
  cdUsuario: string;
  cdDispositivo?: string;
  tpPlataforma: 'MOBILE_ANDROID' | 'MOBILE_IOS';
  dsVersao?: string;
  dhUpdate: null;
}

export interface PushPlayerLog {
  idIntegracao: string;
  dsDescricao: string;
  dsTitulo?: string;
  tpPlayerLogAcao: 'NOTIFICATION_OPENED' | 'NOTIFICATION_RECEIVED';
}

const push = raw(GatewayApiPrefixes.pushnotificationApi);

export const pushEndpoints = (api: GatewayClient) => ({
  createPushNotificationPlayer: (player: PushPlayer) => api.post(path`${push}/player`, player),
  createPushNotificationLogPlayer: (log: PushPlayerLog) => api.post(path`${push}/player/log`, log),
});
