import {useState} from 'react';

import type {Codigo} from '@/api/types';
import {useOperation} from '@/core/hooks/operations';
import {useHoldScreen} from '@/core/hooks/useHoldScreen';

/**
 * Allows only one booking, change or cancellation of the same thing (`coisa`) at a time. Until it has ended, the
 * screen on which it was started is blocked.
 */
export function useUmAgendamentoPorVez(coisa: Codigo | null | undefined) {
  const {isRunning, once: umaPorVez} = useOperation(`agendamento ${coisa}`);
  const [flDaqui, setFlDaqui] = useState(false);
  const tellIfAway = useHoldScreen(flDaqui);

  const once = <T>(acao: () => Promise<T>): Promise<T | undefined> =>
    umaPorVez(async () => {
      setFlDaqui(true);
      try {
        return await acao();
      } finally {
        setFlDaqui(false);
      }
    });
  return {flEnviando: isRunning, once, tellIfAway};
}
