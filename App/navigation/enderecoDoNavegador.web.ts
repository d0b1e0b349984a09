import {navigationRef} from '../core/navigation/navigate';
import {backButton} from '../core/platform/back/backButton';

/**
 * The app keeps one entry of its own in the browser's history. Leaving it does what the phone's back button does; as
 * long as the app has an answer to that, the entry comes back.
 */
export function mostrarEndereco(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);
}

// The first one to register is asked last. On the phone the container answers the button by itself.
backButton.onBack(() => {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
});

addEventListener('popstate', () => {
  if (history.state) return;
  if (backButton.press()) mostrarEndereco(navigationRef.getCurrentRoute()?.name ?? '');
  else history.back();
});
