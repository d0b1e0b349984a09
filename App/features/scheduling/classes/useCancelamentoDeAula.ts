import {useRef, useState} from 'react';

import type {OfertaAgendamento} from '@/api/main/ambiente/aulasPraticasTypes';
import type {LoadAnswer} from '@/core/basics/settle';
import {useOnTop} from '@/core/hooks/useOnTop';
import {ifLoaded} from '@/core/http/ifLoaded';
import type {Outcome} from '@/core/http/sendOnce';
import {captureSession} from '@/core/session/captureSession';
import {isSameId} from '@/core/texts/isSameId';
import type {BottomSheetRef} from '@/shared/sheets/SharedBottomSheetComponent';
import type {ToastRef} from '@/shared/toasts/toast';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {avisosDe} from '../avisos';
import {enviarReserva} from '../enviarReserva';
import {esperarAviso, esperarFolha} from '../esperas';
import {motivoDaRecusa} from '../recusa';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

interface Opcoes {
  /** Shows messages on the sheet that contains the list of classes. */
  toastDaLista: ToastRef;
  buscarAgendamentos: () => Promise<LoadAnswer<OfertaAgendamento[]>>;
  onCancelado: (flNaTela: boolean) => void;
}

/** Asks the student before the booking of a practical class is cancelled, and then cancels it. */
export function useCancelamentoDeAula({toastDaLista, buscarAgendamentos, onCancelado}: Opcoes) {
  const {cancelarAgendamento} = useAgendamentoAulasPraticasService();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const isOnTop = useOnTop();
  const sheet = useRef<BottomSheetRef>(null);
  /**
   * The booking that the student is being asked about. The sheet with the question closes a second after "Não". If
   * the student has been asked about another booking meanwhile, this object is a different one, and the sheet stays
   * open.
   */
  const pedido = useRef<OfertaAgendamento>(undefined);
  const [item, setItem] = useState<OfertaAgendamento>();
  const {flEnviando, once: umaPorVez, tellIfAway} = useUmAgendamentoPorVez(`de aula ${item?.id}`);
  const avisar = avisosDe(item?.nmOferta, tellIfAway);

  const cancelar = (id: NonNullable<OfertaAgendamento['id']>) =>
    enviarReserva({
      key: `cancelamento de aula ${id}`,
      send: () => cancelarAgendamento(id),
      findRecords: () =>
        ifLoaded(buscarAgendamentos(), agendamentos => !agendamentos?.some(outro => isSameId(outro.id, id))),
      recordsBefore: [],
    });

  const onSim = () =>
    umaPorVez(async () => {
      const isCurrent = captureSession();
      setAgendamentoSendoRealizado(undefined);
      const {end, answer}: Outcome = item?.id ? await cancelar(item.id) : {end: 'falhou'};
      if (end === 'enviado') await esperarAviso();
      if (!isCurrent()) return;
      if (end === 'falhou')
        avisar.problema((answer && motivoDaRecusa(answer)) || 'Não foi possível cancelar o agendamento');
      if (end !== 'enviado') return;
      avisar.sucesso('Agendamento cancelado!', toastDaLista.current);
      setAgendamentoSendoRealizado(undefined);
      sheet.current?.close();
      onCancelado(isOnTop());
      await esperarFolha();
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
      onSim: () => void onSim(),
      onNao: () =>
        void esperarAviso().then(() => {
          if (pedido.current === item) sheet.current?.close();
        }),
    },
  };
}
