import {useRef, useState} from 'react';

import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {useCancelarAgendamento} from './useCancelarAgendamento';

/** Asks the student before a booking in the list of exams is cancelled, and then cancels it. */
export function useCancelamentoNaLista(fetch: () => void) {
  const cancelarSheet = useRef<BottomSheetRef>(null);
  const [agendamento, setAgendamento] = useState<AgendamentoAvaliacaoDigital>();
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
    aoFecharCancelamento: () => {
      flAberta.current = false;
      if (flReler.current) fetch();
      flReler.current = false;
    },
    /**
     * Loads the list again. If the sheet that asks about a cancellation is open, this waits until the student has
     * closed it. Loading would close the sheet, and the student would lose the question or the reason why the server
     * has refused.
     */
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
