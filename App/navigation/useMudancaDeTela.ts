import {useRef} from 'react';

import {flMenuPermitido} from '../core/navigation/flMenuPermitido';
import {setFlExibirMenu} from '../core/navigation/menuVisivel';
import {navigationRef} from '../core/navigation/navigate';
import {analytics} from '../core/platform/services/analytics';
import {mostrarEndereco} from './enderecoDoNavegador';

/**
 * When another screen becomes visible, this records the visit, shows or hides the menu button, and updates the
 * browser's address.
 */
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
      // An error while recording the visit must not break the new screen.
    }
  };
  return {onReady, onStateChange};
}
