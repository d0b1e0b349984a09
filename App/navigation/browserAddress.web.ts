import {goBack} from '@/core/navigation/goBack';
import {navigate, navigationRef} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routeTypes';
import {norvelPort} from '@/core/platform/norvelPort';
// Imported so that it is loaded before this file. `backButton` sets `norvelPort.back` when it is loaded, and
// `followBrowser` below must replace that function with another one.
import '@/core/platform/back/backButton';
import {parseStored} from '@/core/session/parseStored';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Reads which screen the page's address asks for: see `screenAddress`. Gives undefined in a release, because only
 * developers and tests open screens by their address.
 */
function readRequestedScreen() {
  const params = parseStored<object>(new URLSearchParams(location.search).get('params'));
  if (!params || !EnvironmentConfig.hasGallery) return undefined;
  const name = location.pathname.slice(1) as RouteName;
  // The requested screen opens as soon as one of these screens is visible. Screens for applicants also open above the
  // login screen, because applicants don't sign in.
  const screensBelow = name.startsWith('Captacao') ? ['LoginScreen', 'HomeScreen'] : ['HomeScreen'];
  return {name, params, screensBelow};
}
let requested = readRequestedScreen();

/**
 * Shows the screen's name in the browser's address. The app uses only one entry of the browser's history, whatever
 * the number of open screens. If the page was opened with the address of another screen, this function also opens
 * that screen, as soon as the screen below it is visible.
 */
export function showAddress(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);

  if (!requested?.screensBelow.includes(name)) return;
  const screen = requested;
  requested = undefined;
  navigate(screen.name, screen.params);
}

/**
 * Called when the student presses the browser's back button. The app goes back one screen. The browser has then
 * already removed the app's only entry from its history, so the entry is added again for the next press. If there is
 * no screen to go back to, the browser leaves the page.
 */
function onPopState() {
  if (history.state) return;
  if (goBack()) showAddress(navigationRef.getCurrentRoute()?.name ?? '');
  else history.back();
}

export function followBrowser(): () => void {
  norvelPort.back = goBack;
  addEventListener('popstate', onPopState);
  return () => removeEventListener('popstate', onPopState);
}
