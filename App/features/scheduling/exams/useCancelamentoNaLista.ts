/*
 * Runs the cancellation sheet of the list and delays reloads while it is open. Opening sets a
 * flag, `recarregar` then notes the request instead of loading, and closing the sheet carries it
 * out.
 */
import {useRef, useState} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useCancelarAgendamento} from './useCancelarAgendamento';

export function useCancelamentoNaLista(fetch: () => void) {
  const cancelarSheet = useRef<BottomSheetRef>(null);
  const [agendamento, setAgendamento] = useState<AgendamentoAvaliacaoDigital>();
  // Refs instead of state, so that an older `recarregar` still held by another hook also reads the
  // current value.
  const flAberta = useRef(false);
  const flReler = useRef(false);

  const fecharCancelamento = () => cancelarSheet.current?.close();
  const {cancelar, flEnviando} = useCancelarAgendamento(agendamento, fecharCancelamento);

  return {
    cancelarSheet,
    fecharCancelamento,
    abrirCancelamento: (novo: AgendamentoAvaliacaoDigital) => {
      flAberta.current = true;
      setAgendamento({...novo});
      cancelarSheet.current?.open();
    },
    // Must be called whenever the sheet closes, or later reloads would stay on hold. Three
    // requests made while it was open lead to one load.
    aoFecharCancelamento: () => {
      flAberta.current = false;
      if (flReler.current) fetch();
      flReler.current = false;
    },
    /** Loading would close the sheet about a cancellation, with its question or the reason for a refusal. */
    recarregar: () => {
      if (flAberta.current) flReler.current = true;
      else fetch();
    },
    confirmacao: {
      agendamento,
      flCancelando: flEnviando,
      onCancelar: () => void cancelar(agendamento?.idQuestionarioAluno),
      onClose: fecharCancelamento,
    },
  };
}
