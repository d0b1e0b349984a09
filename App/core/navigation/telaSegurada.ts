import {useSyncExternalStore} from 'react';

import {createValue} from '../hooks/createValue';

const estado = createValue({seguradas: 0});

/**
 * Hides the menu button and disables the app bar's buttons. Call the returned function to undo that. Several callers
 * may do this at the same time.
 */
export function segurarTela(): () => void {
  const mudar = (quantas: number) => estado.change(({seguradas}) => ({seguradas: seguradas + quantas}));
  mudar(1);
  return () => mudar(-1);
}

export const useFlTelaSegurada = () => useSyncExternalStore(estado.listen, () => estado.get().seguradas > 0);
