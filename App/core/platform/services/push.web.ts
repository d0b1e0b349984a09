import {norvelPort, record} from '../norvelPort';
import type {PushNotification} from './push';

const listeners = new Set<(notification: PushNotification) => void>();
norvelPort.clickPush = notification => listeners.forEach(listener => listener(notification));

export const push = {
  start: (appId: string): void => record('push', 'start', appId),
  async subscriptionId(): Promise<string | null> {
    record('push', 'subscriptionId');
    const {pushId = 'browser-subscription'} = norvelPort.values;
    return pushId;
  },
  async askPermission(): Promise<boolean> {
    record('push', 'askPermission');
    return true;
  },
  login: (id: string): void => record('push', 'login', id),
  onClick(listener: (notification: PushNotification) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
