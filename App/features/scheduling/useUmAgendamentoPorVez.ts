import {useState} from 'react';

import type {Codigo} from '../../api/types';
import {useOperation} from '../../core/hooks/operations';
import {useHoldScreen} from '../../core/hooks/useHoldScreen';

/** One booking, change or cancellation of a thing at a time. The screen that it starts from holds still until the end. */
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
