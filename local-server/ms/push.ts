import type {Answers} from '../call.ts';
import {sharedState} from '../state.ts';

/** What the app has sent about push notifications: the devices that it registered, and its reports. */
export const pushPlayers = sharedState<Record<string, unknown>[]>('pushPlayers', () => []);
export const pushLogs = sharedState<Record<string, unknown>[]>('pushLogs', () => []);

export default {
  createPushNotificationPlayer: ({shared, body}) => void shared(pushPlayers).push(body()),
  createPushNotificationLogPlayer: ({shared, body}) => void shared(pushLogs).push(body()),
} satisfies Answers<'GatewayApi'>;
