/*
 * Appends the bodies of push requests to two shared lists. void drops the new length that push
 * returns, so the handlers return undefined.
 */
import type {Answers} from '../call.ts';
import {sharedState} from '../state.ts';

export const pushPlayers = sharedState<Record<string, unknown>[]>('pushPlayers', () => []);
export const pushLogs = sharedState<Record<string, unknown>[]>('pushLogs', () => []);

export default {
  createPushNotificationPlayer: ({shared, body}) => void shared(pushPlayers).push(body()),
  createPushNotificationLogPlayer: ({shared, body}) => void shared(pushLogs).push(body()),
} satisfies Answers<'GatewayApi'>;
