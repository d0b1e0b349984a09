/*
 * Runs the cancellation of a practical class, from opening the sheet to the message at the end.
 * `onCancelar` stores the booking and opens the sheet, "Sim" sends the request and "Não" closes
 * the sheet after a pause. The stored booking feeds the request, the key and the messages, so it
 * must be set before the student can answer.
 */
import {useRef, useState} from 'react';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import {ifLoaded} from '@/core/http/ifLoaded';
import type {Outcome} from '@/core/http/sendOnce';
import {isSameId} from '@/core/texts/isSameId';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import {showSuccessToast} from '@/shared/toasts/showToast';
import type {ToastRef} from '@/shared/toasts/toast';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {enviarReserva} from '../enviarReserva';
import {darTempoDeLerAviso, esperarFolha} from '../esperas';
import {problema} from '../problema';
import {motivoDaRecusa} from '../recusa';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

interface Opcoes {
  toastDaLista: ToastRef;
  buscarAgendamentos: () => Promise<LoadAnswer<OfertaAgendamento[]>>;
  onCancelado: () => void;
}

export function useCancelamentoDeAula({toastDaLista, buscarAgendamentos, onCancelado}: Opcoes) {
  const {cancelarAgendamento} = useAgendamentoAulasPraticasService();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const sheet = useRef<BottomSheetRef>(null);
  /** Tells a second after "Não" whether the sheet still asks about the same booking. */
  const pedido = useRef<OfertaAgendamento>(undefined);
  const [item, setItem] = useState<OfertaAgendamento>();

  // The lookup succeeds when the booking's id is absent from the student's bookings, the reverse
  // of the lookup for a new booking.
  const enviarCancelamento = (id: NonNullable<OfertaAgendamento['id']>) =>
    enviarReserva({
      key: `cancelamento de aula ${id}`,
      send: () => cancelarAgendamento(id),
      findRecords: () =>
        ifLoaded(buscarAgendamentos(), agendamentos => !agendamentos?.some(outro => isSameId(outro.id, id))),
      recordsBefore: [],
    });

  const {send: cancelar, flEnviando} = useSendAndTell({
    operation: `agendamento de aula ${item?.id}`,
    about: item?.nmOferta,
    async send() {
      setAgendamentoSendoRealizado(undefined);
      // Without an id there is nothing to cancel, so the attempt ends as `falhou` and no request
      // goes out.
      const desfecho: Outcome = item?.id ? await enviarCancelamento(item.id) : {end: 'falhou'};
      if (desfecho.end === 'enviado') await darTempoDeLerAviso();
      return desfecho;
    },
    ifSent() {
      onCancelado();
      return {
        message: ['Sucesso!', 'Agendamento cancelado!'],
        // The toast goes to the list, not the sheet, which closes right after. Waiting for
        // `esperarFolha` keeps `show` pending until that wait is over.
        async show(dsTitulo, dsTexto) {
          showSuccessToast(dsTitulo, dsTexto, toastDaLista);
          sheet.current?.close();
          await esperarFolha();
        },
      };
    },
    // The reason found in the server's answer goes first; the general text covers a missing answer
    // or one without a reason.
    ifFailed: ({answer}) =>
      problema((answer && motivoDaRecusa(answer)) || 'Não foi possível cancelar o agendamento'),
  });

  return {
    onCancelar(agendamento: OfertaAgendamento) {
      // The copy gives each opening its own identity, even for the same booking twice. A delayed
      // "Não" compares that identity with the `item` of its own render, so it leaves a sheet that
      // has been opened again in the meantime alone.
      pedido.current = {...agendamento};
      setItem(pedido.current);
      sheet.current?.open();
    },
    confirmarCancelamentoBottomSheetRef: sheet,
    confirmacao: {
      flOcupado: flEnviando,
      onSim: () => void cancelar(),
      onNao: () =>
        void darTempoDeLerAviso().then(() => {
          if (pedido.current === item) sheet.current?.close();
        }),
    },
  };
}
