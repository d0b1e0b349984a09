import {navigate, navigationRef} from '../core/navigation/navigate';
import type {RouteName} from '../core/navigation/routeTypes';
import {voltar} from '../core/navigation/voltar';
import {norvelPort} from '../core/platform/norvelPort';
// At its first use it puts its own way back into the port: before this file does.
import '../core/platform/back/backButton';
import {parseStored} from '../core/session/parseStored';
import {EnvironmentConfig} from '../core/settings/EnvironmentConfig';

/** The screen of the address that the page was opened with: see `enderecoDaTela`. A release opens none. */
function lerTelaPedida() {
  const params = parseStored<object>(new URLSearchParams(location.search).get('params'));
  if (!params || !EnvironmentConfig.flGaleria) return undefined;
  const name = location.pathname.slice(1) as RouteName;
  // Applicants have no login.
  const acimaDe = name.startsWith('Captacao') ? ['LoginScreen', 'HomeScreen'] : ['HomeScreen'];
  return {name, params, acimaDe};
}
let pedida = lerTelaPedida();

/** The app keeps one entry of its own in the browser's history. */
export function mostrarEndereco(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);

  if (!pedida?.acimaDe.includes(name)) return;
  const tela = pedida;
  pedida = undefined;
  navigate(tela.name, tela.params);
}

/** Leaving that entry goes back within the app; as long as the app has an answer to that, the entry comes back. */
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
