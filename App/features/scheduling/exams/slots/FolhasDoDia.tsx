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
  /** The study centre that offers this day. The student may have chosen another one in the picker since. */
  polo: PoloAvaliacao;
}

interface Props {
  agendamento: AgendamentoAvaliacaoDigital;
  /** The day whose slots the sheet shows. The sheet opens whenever this is a new object. */
  escolhido: DiaEscolhido;
  /** The days of the study centre as last loaded. A slot may have filled up since the student tapped the day. */
  dias: DiaAvaliacao[] | undefined;
}

/**
 * The sheet with the slots of a day, and the sheets that ask for confirmation before a slot is booked or a booking is
 * cancelled.
 */
export function FolhasDoDia({agendamento, escolhido, dias}: Props) {
  const diaSheet = useRef<BottomSheetRef>(null);
  useEffect(() => diaSheet.current?.open(), [escolhido]);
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
            onCancelar: () => void cancelar(aCancelar.idQuestionarioAluno),
            onClose: fecharCancelar,
          }}
        />
      )}
    </>
  );
}
