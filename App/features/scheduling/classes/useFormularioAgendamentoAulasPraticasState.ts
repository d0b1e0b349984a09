/*
 * Holds the state of the form that books a practical class or changes an existing booking. The
 * loaded slots pass through horariosParaEscolher, and the days and the times of the chosen day are
 * derived from its result on each render, so only the two choices are stored. onSalvar opens the
 * confirmation sheet, and onAgendar sends the chosen slot through enviarAula. Success leaves the
 * screen, while a failure shows a message and keeps the form open.
 */
import {useRef, useState} from 'react';

import type {OfertaAgendamento, OfertaAgendamentoItem} from '@/api/main/ambiente/aulasPraticasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import type {ScreenProps} from '@/core/navigation/routeTypes';
import type {DisciplinaAberta} from '@/features/subjects/public/DisciplinaContext';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {showErrorToast, showSuccessToast} from '@/shared/toasts/showToast';
import type {ToastHostRef} from '@/shared/toasts/toast';
import {motivoDaRecusa} from '../recusa';
import {enviarAula} from './enviarAula';
import {
  codigosDe,
  type Dia,
  diaDe,
  diasDaOferta,
  type Horario,
  horarioDe,
  horariosDoDia,
  horariosParaEscolher,
  idDaOferta,
} from './horariosDaOferta';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

export interface ParametrosDoFormulario {
  /** The practical class to book, or the booking to change. */
  item: OfertaAgendamento;
  disciplina?: DisciplinaAberta;
  onAgendamentoCallback?: () => void;
}

export function useFormularioAgendamentoAulasPraticasState({
  navigation,
  route: {params},
}: ScreenProps<'FormularioAgendamentoAulasPraticasScreen'>) {
  const {item, disciplina, onAgendamentoCallback} = params;
  const {buscarHorariosAgendamento} = useAgendamentoAulasPraticasService();
  const toastRef = useRef<ToastHostRef>(null);
  const alertaAgendamentoBottomSheetRef = useRef<BottomSheetRef>(null);

  const idOferta = idDaOferta(item);
  const carga = useLoad(() => buscarHorariosAgendamento(idOferta, ...codigosDe(item), item.idSala as string));
  const horarios = horariosParaEscolher(carga.data, item);

  const agendado = item.ofertaAgendamentoItem;
  // An existing booking preselects its own day and time. These are first values only, so a later
  // change of item would not move the selection.
  const [diaSelecionado, setDiaSelecionado] = useState<Dia | undefined>(
    agendado?.dtOferta ? diaDe(agendado.dtOferta) : undefined,
  );
  const [horarioSelecionado, setHorarioSelecionado] = useState<Horario | undefined>(
    agendado?.dtOferta ? horarioDe(agendado) : undefined,
  );
  // Keeps flAgendando on after flEnviando has ended, so that the form stays busy until the screen
  // has gone.
  const [flAgendado, setFlAgendado] = useState(false);

  const {send: agendar, flEnviando} = useSendAndTell({
    operation: `agendamento de aula ${idOferta}`,
    about: item.nmOferta,
    async send(horario: OfertaAgendamentoItem) {
      const desfecho = await enviarAula(item, horario, disciplina?.cdDisciplina);
      // Runs for every outcome that enviarAula resolves with, a refusal too, and before the
      // outcome is handed on.
      alertaAgendamentoBottomSheetRef.current?.close();
      return desfecho;
    },
    ifSent() {
      setFlAgendado(true);
      return {
        message: ['Sucesso!'],
        show: dsTexto => showSuccessToast('', dsTexto),
        next() {
          // Going back comes first, because the callback given by the list of classes checks that
          // its own screen is focused again.
          navigation.goBack();
          onAgendamentoCallback?.();
        },
      };
    },
    ifFailed: ({answer}) => ({
      message: [
        'Ocorreu um erro!',
        (answer && motivoDaRecusa(answer)) || 'Não foi possível realizar o agendamento',
      ],
      // The student stays on the form, so the toast goes to this screen's own host. The success
      // toast gets no host, because this screen closes.
      show: (dsTitulo, dsTexto) => showErrorToast(dsTitulo, dsTexto, toastRef),
    }),
  });

  return {
    item,
    carga,
    diasDataSource: diasDaOferta(horarios, idOferta),
    diaSelecionado,
    horariosDataSource: horariosDoDia(horarios, diaSelecionado),
    horarioSelecionado,
    onSelecionarDia: (dia: Dia) => {
      setDiaSelecionado(dia);
      // A time belongs to one day. If it were kept, onAgendar could send a slot of a day that is
      // no longer selected.
      setHorarioSelecionado(undefined);
    },
    onSelecionarHorario: setHorarioSelecionado,
    flAgendando: flEnviando || flAgendado,
    onAgendar() {
      if (horarioSelecionado) void agendar(horarioSelecionado.data);
    },
    onSalvar: () => alertaAgendamentoBottomSheetRef.current?.open(),
    onFecharAlerta: () => alertaAgendamentoBottomSheetRef.current?.close(),
    toastRef,
    alertaAgendamentoBottomSheetRef,
  };
}
