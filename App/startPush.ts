/*
 * Starts push messages, keeps the subscription id in storage and reports each clicked notification
 * with the id stored at that moment. Errors while storing or reporting are swallowed.
 */
import {push, type PushNotification} from './core/platform/services/push';
import {AsyncStorageService} from './core/session/AsyncStorageService';
import {EnvironmentConfig} from './core/settings/EnvironmentConfig';
import {PushNotificationService} from './features/home/push/PushNotificationService';

const storage = new AsyncStorageService();
const ignore = () => undefined;

async function storeSubscription(id: string | null) {
  // A null id is skipped, so an id stored earlier stays.
  if (id) await storage.set('playerId', id);
}

async function reportOpened({title, body}: PushNotification) {
  PushNotificationService().logAbriuPush(await storage.get('playerId'), body, title);
}

export function startPush(): () => void {
  push.start(EnvironmentConfig.pushAppId);
  push.subscriptionId().then(storeSubscription).catch(ignore);
  const listeners = [
    push.onSubscription(id => void storeSubscription(id).catch(ignore)),
    push.onClick(notification => void reportOpened(notification).catch(ignore)),
  ];
  // Asked after both listeners are registered, so a subscription that follows the answer is heard.
  void push.askPermission();
  return () => listeners.forEach(stop => stop());
}
