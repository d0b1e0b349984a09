import {AsyncStorageService} from './core/session/AsyncStorageService';
import {EnvironmentConfig} from './core/settings/EnvironmentConfig';
import {push} from './core/platform/push';

const storage = new AsyncStorageService();

async function storeSubscription() {
  const id = await push.subscriptionId();
  if (id) await storage.set('playerId', id);
}

/** Sets up push notifications, once for the life of the app. Nothing waits for it and no failure shows. */
export function startPush(): void {
  push.start(EnvironmentConfig.pushAppId);
  storeSubscription().catch(() => undefined);
  void push.askPermission();
}
