import {useLayoutEffect} from 'react';

import {useCountdown} from '../../../core/dates/useCountdown';
import {type Contagem, restantes} from './relogioDaProva';

/** The seconds left of a count, drawn anew with each of them. */
export function useRestantes(contagem: Contagem): number {
  const [segundos, {startCountdown}] = useCountdown({countStart: contagem.segundos});
  useLayoutEffect(() => startCountdown(restantes(contagem, Date.now())), [contagem, startCountdown]);
  return segundos;
}
