import {useSyncExternalStore} from 'react';

import {criarValor} from '../hooks/criarValor';

const estado = criarValor({seguradas: 0});

/** Takes the menu away and closes the app bar's buttons until the function that it gives is called. */
export function segurarTela(): () => void {
  const mudar = (quantas: number) => estado.mudar(({seguradas}) => ({seguradas: seguradas + quantas}));
  mudar(1);
  return () => mudar(-1);
}

export const useFlTelaSegurada = () => useSyncExternalStore(estado.ouvir, () => estado.ler().seguradas > 0);
