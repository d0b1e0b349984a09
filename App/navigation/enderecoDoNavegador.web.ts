import {navigate, navigationRef} from '../core/navigation/navigate';
import type {RouteName} from '../core/navigation/routeTypes';
import {voltar} from '../core/navigation/voltar';
import {norvelPort} from '../core/platform/norvelPort';
// Imported for its effect: when it is loaded, it sets its own `back` in `norvelPort`, and this file must replace that
// afterwards.
import '../core/platform/back/backButton';
import {parseStored} from '../core/session/parseStored';
import {EnvironmentConfig} from '../core/settings/EnvironmentConfig';

/** Reads which screen the page's address asks for: see `enderecoDaTela`. Gives undefined in a release. */
function lerTelaPedida() {
  const params = parseStored<object>(new URLSearchParams(location.search).get('params'));
  if (!params || !EnvironmentConfig.flGaleria) return undefined;
  const name = location.pathname.slice(1) as RouteName;
  // The screens above which the requested one may open. Those for applicants also open above the login screen,
  // because applicants don't sign in.
  const acimaDe = name.startsWith('Captacao') ? ['LoginScreen', 'HomeScreen'] : ['HomeScreen'];
  return {name, params, acimaDe};
}
let pedida = lerTelaPedida();

/** Shows the screen's name in the browser's address. The app uses only one entry of the browser's history. */
export function mostrarEndereco(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);

  if (!pedida?.acimaDe.includes(name)) return;
  const tela = pedida;
  pedida = undefined;
  navigate(tela.name, tela.params);
}

/**
 * Called when the student presses the browser's back button. The app then goes back one screen and adds its history
 * entry again. If there is no screen to go back to, the browser leaves the page.
 */
function onPopState() {
  if (history.state) return;
  if (voltar()) mostrarEndereco(navigationRef.getCurrentRoute()?.name ?? '');
  else history.back();
}

export function seguirNavegador(): () => void {
  norvelPort.back = voltar;
  addEventListener('popstate', onPopState);
  return () => removeEventListener('popstate', onPopState);
}
