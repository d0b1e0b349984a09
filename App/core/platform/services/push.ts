import {
  type NotificationClickEvent,
  OneSignal,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';

import {answerOr, quietly} from '../quietly';

export interface PushNotification {
  title?: string;
  body?: string;
}

// Before it is initialised the service's library stops the app at any other call.
let started = false;

// The example settings name an application that the service doesn't know.
const isReal = (appId: string) => appId !== '' && !appId.startsWith('00000000-');

/** The push service. Without a real application id everything stays silent. */
export const push = {
  start(appId: string): void {
    if (!isReal(appId) || started) return;
    quietly(() => {
      OneSignal.initialize(appId);
      started = true;
    });
  },
  subscriptionId: (): Promise<string | null> =>
    answerOr(null, () => (started ? OneSignal.User.pushSubscription.getIdAsync() : null)),
  /** Tells of each new subscription id: on a new phone it comes some seconds after `start`. Call it after that. */
  onSubscription(listener: (id: string) => void): () => void {
    if (!started) return () => {};
    const {pushSubscription} = OneSignal.User;
    const inner = ({previous, current}: PushSubscriptionChangedState) => {
      if (current.id && current.id !== previous.id) listener(current.id);
    };
    quietly(() => pushSubscription.addEventListener('change', inner));
    return () => quietly(() => pushSubscription.removeEventListener('change', inner));
  },
  /** Asks for the permission to notify; a person who refused for good is led to the phone's settings. */
  askPermission: (): Promise<boolean> =>
    answerOr(false, () => started && OneSignal.Notifications.requestPermission(true)),
  login(id: string): void {
    if (started) quietly(() => OneSignal.login(id));
  },
  /** From now on the phone gets nothing more that is meant for the person of `login`. */
  logout(): void {
    if (started) quietly(() => OneSignal.logout());
  },
  /** Tells of taps on notifications, also of the one that started the app. Call it after `start`. */
  onClick(listener: (notification: PushNotification) => void): () => void {
    if (!started) return () => {};
    const inner = (event: NotificationClickEvent) =>
      listener({title: event.notification.title, body: event.notification.body});
    quietly(() => OneSignal.Notifications.addEventListener('click', inner));
    return () => quietly(() => OneSignal.Notifications.removeEventListener('click', inner));
  },
};
