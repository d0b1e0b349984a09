import {useLayoutEffect} from 'react';

import {useCountdown} from '@/core/dates/useCountdown';
import {type Contagem, restantes} from './relogioDaProva';

/** The component that calls this renders again every second. */
export function useRestantes(contagem: Contagem): number {
  const [segundos, {startCountdown}] = useCountdown({countStart: contagem.segundos});
  useLayoutEffect(() => startCountdown(restantes(contagem, Date.now())), [contagem, startCountdown]);
  return segundos;
}
