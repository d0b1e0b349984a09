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
import {esperarAviso, esperarFolha} from '../esperas';
import {problema} from '../problema';
import {motivoDaRecusa} from '../recusa';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

interface Opcoes {
  /** Shows messages on the sheet that contains the list of classes. */
  toastDaLista: ToastRef;
  buscarAgendamentos: () => Promise<LoadAnswer<OfertaAgendamento[]>>;
  onCancelado: () => void;
}

/** Asks the student before the booking of a practical class is cancelled, and then cancels it. */
export function useCancelamentoDeAula({toastDaLista, buscarAgendamentos, onCancelado}: Opcoes) {
  const {cancelarAgendamento} = useAgendamentoAulasPraticasService();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const sheet = useRef<BottomSheetRef>(null);
  /**
   * The booking that the student is being asked about. The sheet with the question closes a second after "Não". If
   * the student has been asked about another booking meanwhile, this object is a different one, and the sheet stays
   * open.
   */
  const pedido = useRef<OfertaAgendamento>(undefined);
  const [item, setItem] = useState<OfertaAgendamento>();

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
      const desfecho: Outcome = item?.id ? await enviarCancelamento(item.id) : {end: 'falhou'};
      if (desfecho.end === 'enviado') await esperarAviso();
      return desfecho;
    },
    ifSent() {
      onCancelado();
      return {
        message: ['Sucesso!', 'Agendamento cancelado!'],
        async show(dsTitulo, dsTexto) {
          showSuccessToast(dsTitulo, dsTexto, toastDaLista);
          sheet.current?.close();
          await esperarFolha();
        },
      };
    },
    ifFailed: ({answer}) =>
      problema((answer && motivoDaRecusa(answer)) || 'Não foi possível cancelar o agendamento'),
  });

  return {
    onCancelar(agendamento: OfertaAgendamento) {
      pedido.current = {...agendamento};
      setItem(pedido.current);
      sheet.current?.open();
    },
    confirmarCancelamentoBottomSheetRef: sheet,
    confirmacao: {
      flOcupado: flEnviando,
      onSim: () => void cancelar(),
      onNao: () =>
        void esperarAviso().then(() => {
          if (pedido.current === item) sheet.current?.close();
        }),
    },
  };
}
