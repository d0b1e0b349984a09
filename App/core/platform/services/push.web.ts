/*
 * Sends the outgoing push calls to `record`, while `norvelPort.clickPush` and
 * `norvelPort.subscribePush` drive the listeners registered here. Registering works without an
 * earlier `start`.
 */
import {norvelPort, record} from '../norvelPort';
import type {PushNotification} from './push';

/**
 * A set holds a function once: after adding the same listener twice, a single removal is enough to
 * silence it.
 */
const listeners = new Set<(notification: PushNotification) => void>();
norvelPort.clickPush = notification => listeners.forEach(listener => listener(notification));

const subscribers = new Set<(id: string) => void>();
norvelPort.subscribePush = id => subscribers.forEach(listener => listener(id));

export const push = {
  start: (appId: string): void => record('push', 'start', appId),
  async subscriptionId(): Promise<string | null> {
    record('push', 'subscriptionId');
    // The default replaces only undefined, so a null given as `pushId` is returned as null.
    const {pushId = 'browser-subscription'} = norvelPort.values;
    return pushId;
  },
  onSubscription(listener: (id: string) => void): () => void {
    subscribers.add(listener);
    return () => void subscribers.delete(listener);
  },
  async askPermission(): Promise<boolean> {
    record('push', 'askPermission');
    return true;
  },
  login: (id: string): void => record('push', 'login', id),
  logout: (): void => record('push', 'logout'),
  onClick(listener: (notification: PushNotification) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
