import {
  type NotificationClickEvent,
  OneSignal,
  type PushSubscriptionChangedState,
} from 'react-native-onesignal';

import {answerOr, quietly} from '../../basics/quietly';

export interface PushNotification {
  title?: string;
  body?: string;
}

// The push library crashes the app if any other function is called before `initialize`.
let started = false;

// The example settings contain a made-up id, which the push service would reject.
const isReal = (appId: string) => appId !== '' && !appId.startsWith('00000000-');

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
  /** Call this after `start`. A new phone gets its first id some seconds later. */
  onSubscription(listener: (id: string) => void): () => void {
    if (!started) return () => {};
    const {pushSubscription} = OneSignal.User;
    const inner = ({previous, current}: PushSubscriptionChangedState) => {
      if (current.id && current.id !== previous.id) listener(current.id);
    };
    quietly(() => pushSubscription.addEventListener('change', inner));
    return () => quietly(() => pushSubscription.removeEventListener('change', inner));
  },
  /** A student who has refused the permission for good is taken to the phone's settings. */
  askPermission: (): Promise<boolean> =>
    answerOr(false, () => started && OneSignal.Notifications.requestPermission(true)),
  login(id: string): void {
    if (started) quietly(() => OneSignal.login(id));
  },
  logout(): void {
    if (started) quietly(() => OneSignal.logout());
  },
  /** Call this after `start`. The listener also gets the notification that started the app. */
  onClick(listener: (notification: PushNotification) => void): () => void {
    if (!started) return () => {};
    const inner = (event: NotificationClickEvent) =>
      listener({title: event.notification.title, body: event.notification.body});
    quietly(() => OneSignal.Notifications.addEventListener('click', inner));
    return () => quietly(() => OneSignal.Notifications.removeEventListener('click', inner));
  },
};
