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

// Whether `initialize` was called. The push library crashes the app if any other function is called before.
let started = false;

// Whether the settings contain a real application id. The example settings contain a made-up one, which the push
// service would reject.
const isReal = (appId: string) => appId !== '' && !appId.startsWith('00000000-');

/** Push notifications. Without a real application id in the settings, nothing here has any effect. */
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
  /**
   * Calls `listener` with each new id under which the push service knows this phone. A new phone gets its first id
   * some seconds after `start`. Call this after `start`.
   */
  onSubscription(listener: (id: string) => void): () => void {
    if (!started) return () => {};
    const {pushSubscription} = OneSignal.User;
    const inner = ({previous, current}: PushSubscriptionChangedState) => {
      if (current.id && current.id !== previous.id) listener(current.id);
    };
    quietly(() => pushSubscription.addEventListener('change', inner));
    return () => quietly(() => pushSubscription.removeEventListener('change', inner));
  },
  /**
   * Asks for the permission to show notifications. A student who has refused it for good is taken to the phone's
   * settings.
   */
  askPermission: (): Promise<boolean> =>
    answerOr(false, () => started && OneSignal.Notifications.requestPermission(true)),
  login(id: string): void {
    if (started) quietly(() => OneSignal.login(id));
  },
  /** Stops notifications for the person named in `login` on this phone. */
  logout(): void {
    if (started) quietly(() => OneSignal.logout());
  },
  /**
   * Calls `listener` when the student taps a notification, including the one that started the app. Call this after
   * `start`.
   */
  onClick(listener: (notification: PushNotification) => void): () => void {
    if (!started) return () => {};
    const inner = (event: NotificationClickEvent) =>
      listener({title: event.notification.title, body: event.notification.body});
    quietly(() => OneSignal.Notifications.addEventListener('click', inner));
    return () => quietly(() => OneSignal.Notifications.removeEventListener('click', inner));
  },
};
