import {useSyncExternalStore} from 'react';

import {createValue} from '../hooks/createValue';

const estado = createValue({seguradas: 0});

/** Takes the menu away and closes the app bar's buttons until the function that it gives is called. */
export function segurarTela(): () => void {
  const mudar = (quantas: number) => estado.change(({seguradas}) => ({seguradas: seguradas + quantas}));
  mudar(1);
  return () => mudar(-1);
}

export const useFlTelaSegurada = () => useSyncExternalStore(estado.listen, () => estado.get().seguradas > 0);
