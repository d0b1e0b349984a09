/*
 * Holds the three bottom sheets for a chosen day: its slots, the confirmation of a booking and the
 * confirmation of a cancellation. A button in the slot list passes its slot to one of two
 * `useFolha` records, which mounts and opens the matching confirmation. Confirming calls the
 * booking or cancelling hook, and both hooks receive the same function for closing all the sheets.
 */
import {useEffect, useRef} from 'react';

import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {type BottomSheetRef, SharedBottomSheetComponent} from '@/shared/sheets/SharedBottomSheetComponent';
import {ConfirmarAgendamentoComponent} from '../booking/ConfirmarAgendamentoComponent';
import {useAgendar} from '../booking/useAgendar';
import {ConfirmarCancelamentoComponent} from '../ConfirmarCancelamentoComponent';
import {useCancelarAgendamento} from '../useCancelarAgendamento';
import {useFolha} from '../useFolha';
import type {DiaAvaliacao} from './diasDaAvaliacao';
import {ListagemHorariosDisponiveisComponent} from './ListagemHorariosDisponiveisComponent';

export interface DiaEscolhido {
  dia: DiaAvaliacao;
  /** The student may have chosen another study centre since. */
  polo: PoloAvaliacao;
}

interface Props {
  agendamento: AgendamentoAvaliacaoDigital;
  /** The sheet with the slots opens whenever this is a new object. */
  escolhido: DiaEscolhido;
  /** Newer than `escolhido.dia`: a slot may have filled up since the student tapped the day. */
  dias: DiaAvaliacao[] | undefined;
}

export function FolhasDoDia({agendamento, escolhido, dias}: Props) {
  const diaSheet = useRef<BottomSheetRef>(null);
  // Runs after the sheet has mounted, so the ref is already set on the first day chosen. The
  // dependency is compared by identity: choosing the same day again opens the sheet again if the
  // parent passes a new object.
  useEffect(() => diaSheet.current?.open(), [escolhido]);
  // `aAgendar` stays undefined until a slot is picked, so the confirmation isn't mounted before
  // there is a slot to show. `useFolha` opens it in an effect, once the ref exists.
  const {
    sheet: agendarSheet,
    registro: aAgendar,
    abrir: abrirAgendar,
    fechar: fecharAgendar,
  } = useFolha<HorarioAvaliacao>();
  const {
    sheet: cancelarSheet,
    registro: aCancelar,
    abrir: abrirCancelar,
    fechar: fecharCancelar,
  } = useFolha<HorarioAvaliacao>();
  // A confirmation that was not opened has no ref yet, and closing it then does nothing.
  const fecharFolhas = () => {
    fecharAgendar();
    fecharCancelar();
    diaSheet.current?.close();
  };

  const {agendar, flEnviando: flAgendando} = useAgendar(agendamento, fecharFolhas);
  const {cancelar, flEnviando: flCancelando} = useCancelarAgendamento(agendamento, fecharFolhas);

  return (
    <>
      <SharedBottomSheetComponent
        ref={diaSheet}
        component={ListagemHorariosDisponiveisComponent}
        componentProps={{
          horarioAgendamento:
            dias?.find(({dtAvaliacao}) => dtAvaliacao === escolhido.dia.dtAvaliacao) ?? escolhido.dia,
          onAgendar: abrirAgendar,
          onCancelar: abrirCancelar,
        }}
      />
      {aAgendar && (
        <SharedBottomSheetComponent
          ref={agendarSheet}
          component={ConfirmarAgendamentoComponent}
          componentProps={{
            agendamento,
            polo: escolhido.polo,
            horario: aAgendar,
            flAgendando,
            // Books at the centre that was selected when the day was tapped, because the slot
            // belongs to that centre and not to a later choice.
            onAgendar: () => agendar(escolhido.polo, aAgendar),
            onClose: fecharAgendar,
          }}
        />
      )}
      {aCancelar && (
        <SharedBottomSheetComponent
          ref={cancelarSheet}
          component={ConfirmarCancelamentoComponent}
          componentProps={{
            agendamento,
            flCancelando,
            // The id comes from the slot the student tapped, not from `agendamento`. Without an
            // id, `cancelar` ends as a failure and sends nothing.
            onCancelar: () => void cancelar(aCancelar.idQuestionarioAluno),
            onClose: fecharCancelar,
          }}
        />
      )}
    </>
  );
}
