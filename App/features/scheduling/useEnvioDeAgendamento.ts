import {useRef} from 'react';

import {isDecidido} from '../../core/http/isDecidido';
import type {ApiResponse} from '../../core/http/types';
import {motivoDaRecusa} from './recusa';
import {useUmPorVez} from './useUmPorVez';

interface Envio {
  /** Tells one booking from another. */
  chave: string;
  enviar: () => Promise<ApiResponse>;
  /** Looks whether the server has it; nothing while it doesn't tell. */
  procurar: () => Promise<boolean | undefined>;
}

/**
 * Sends a booking and tells whether the server has it. Where nobody knows, a second try looks first, so that nothing is
 * booked twice. Resolves with nothing while another booking is on its way.
 */
export function useEnvioDeAgendamento() {
  const {flEnviando, umPorVez} = useUmPorVez();
  const incerto = useRef<string>(undefined);

  const agendar = ({chave, enviar, procurar}: Envio) =>
    umPorVez(async (): Promise<{ok: boolean; dsMotivo?: string}> => {
      if (incerto.current === chave) {
        const flAgendado = await procurar();
        if (flAgendado !== false) return {ok: flAgendado ?? false};
      }
      const answer = await enviar();
      const dsMotivo = motivoDaRecusa(answer);
      const flAgendado = isDecidido(answer) ? dsMotivo === undefined : await procurar();
      incerto.current = flAgendado === undefined ? chave : undefined;
      return {ok: flAgendado ?? false, dsMotivo};
    });

  return {flEnviando, agendar};
}
