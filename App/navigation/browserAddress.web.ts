import {goBack} from '@/core/navigation/goBack';
import {navigate, navigationRef} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routeTypes';
import {norvelPort} from '@/core/platform/norvelPort';
// Loaded first, because it sets `norvelPort.back`, which `followBrowser` replaces.
import '@/core/platform/back/backButton';
import {parseStored} from '@/core/session/parseStored';
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/** Only developers and tests open screens by their address, so a release ignores it. */
function readRequestedScreen() {
  const params = parseStored<object>(new URLSearchParams(location.search).get('params'));
  if (!params || !EnvironmentConfig.hasGallery) return undefined;
  const name = location.pathname.slice(1) as RouteName;
  // Applicants don't sign in, so their screens also open above the login screen.
  const screensBelow = name.startsWith('Captacao') ? ['LoginScreen', 'HomeScreen'] : ['HomeScreen'];
  return {name, params, screensBelow};
}
let requested = readRequestedScreen();

/** The browser's history has a single entry for the app, whatever the number of open screens. */
export function showAddress(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);

  if (!requested?.screensBelow.includes(name)) return;
  const screen = requested;
  requested = undefined;
  navigate(screen.name, screen.params);
}

/** The browser has then already left the app's only entry, so `showAddress` adds it again. */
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
