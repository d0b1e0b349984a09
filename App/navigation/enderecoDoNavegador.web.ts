import {navigationRef} from '../core/navigation/navigate';
import {voltar} from '../core/navigation/voltar';
import {norvelPort} from '../core/platform/norvelPort';

/** The app keeps one entry of its own in the browser's history. */
export function mostrarEndereco(name: string): void {
  if (history.state) history.replaceState(true, '', `/${name}`);
  else history.pushState(true, '', `/${name}`);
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
