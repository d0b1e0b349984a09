import {useRef} from 'react';

import {flMenuPermitido} from '../core/navigation/flMenuPermitido';
import {setFlExibirMenu} from '../core/navigation/menuVisivel';
import {navigationRef} from '../core/navigation/navigate';
import {analytics} from '../core/platform/services/analytics';
import {mostrarEndereco} from './enderecoDoNavegador';

/** What happens when another screen comes to the top: the screen view, the menu button, the browser's address. */
export function useMudancaDeTela() {
  const ultima = useRef<string>(undefined);

  const onReady = () => {
    ultima.current = navigationRef.getCurrentRoute()?.name;
  };
  const onStateChange = () => {
    const rota = navigationRef.getCurrentRoute();
    if (!rota) return;
    try {
      if (rota.name !== ultima.current) analytics.screenView(rota.name, ultima.current ?? '');
      ultima.current = rota.name;
      setFlExibirMenu(flMenuPermitido(rota));
      mostrarEndereco(rota.name);
    } catch {
      // The screen that has just opened must not fall over its report.
    }
  };
  return {onReady, onStateChange};
}
