import {useRef, useState} from 'react';

import type {OfertaAgendamento} from '../../../api/main/ambiente/aulasPraticasTypes';
import {useOnTop} from '../../../core/hooks/useOnTop';
import type {LoadAnswer} from '../../../core/hooks/settle';
import {naSessao} from '../../../core/session/naSessao';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import type {BottomSheetRef} from '../../../shared/sheets/SharedBottomSheetComponent';
import {hostNoTopo} from '../../../shared/toasts/hostNoTopo';
import type {ToastRef} from '../../../shared/toasts/toast';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {avisos} from '../avisos';
import {motivoDaRecusa} from '../recusa';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';
import {useAgendamentoAulasPraticasService} from './useAgendamentoAulasPraticasService';

const ESPERA_MS = 1000;

interface Opcoes {
  /** The toasts of the sheet that holds the list. */
  toastDaLista: ToastRef;
  buscarAgendamentos: () => Promise<LoadAnswer<OfertaAgendamento[]>>;
  onCancelado: (flNaTela: boolean) => void;
}

interface Resultado {
  flCancelado: boolean;
  mensagem?: string;
}

/** The sheet that asks before a booking is cancelled, and the cancellation, which goes on when the sheet is closed. */
export function useCancelamentoDeAula({toastDaLista, buscarAgendamentos, onCancelado}: Opcoes) {
  const {cancelarAgendamento} = useAgendamentoAulasPraticasService();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const {isRunning: flEnviando, once: umaPorVez} = useUmAgendamentoPorVez();
  const isOnTop = useOnTop();
  const sheet = useRef<BottomSheetRef>(null);
  const pedido = useRef<OfertaAgendamento>(undefined);
  const [itemSendoCancelado, setItemSendoCancelado] = useState<OfertaAgendamento>();
  const [cancelado, setCancelado] = useState<OfertaAgendamento>();

  const onCancelar = (agendamento: OfertaAgendamento) => {
    // A copy: each question is one of its own.
    pedido.current = {...agendamento};
    setItemSendoCancelado(pedido.current);
    sheet.current?.open();
  };
  const fechar = (item: OfertaAgendamento | undefined) => {
    if (pedido.current === item) sheet.current?.close();
  };

  /** Tells whether the booking is gone; it may be although the answer got lost. */
  const cancelar = async ({id}: OfertaAgendamento) => {
    if (!id) return {flCancelado: false};
    const mensagem = motivoDaRecusa(await cancelarAgendamento(id));
    if (mensagem === undefined) return {flCancelado: true};
    const {ok, data} = await buscarAgendamentos();
    const flCancelado = ok && !data?.some(outro => mesmoCodigo(outro.id, id));
    return {flCancelado, mensagem};
  };

  const onSim = async () => {
    const item = pedido.current;
    if (!item) return;
    const isCurrent = naSessao();
    setAgendamentoSendoRealizado(undefined);
    const resultado = await umaPorVez(async (): Promise<Resultado> => {
      const resposta = await cancelar(item);
      if (!resposta.flCancelado) return resposta;
      setCancelado(item);
      await new Promise(resolve => setTimeout(resolve, ESPERA_MS));
      return resposta;
    });
    if (!resultado || !isCurrent()) return;
    if (!resultado.flCancelado) {
      avisos.problema(resultado.mensagem || 'Não foi possível cancelar o agendamento');
      return;
    }
    avisos.sucesso('Agendamento cancelado!', toastDaLista.current ?? hostNoTopo());
    setAgendamentoSendoRealizado(undefined);
    fechar(item);
    onCancelado(isOnTop());
  };

  return {
    onCancelar,
    confirmarCancelamentoBottomSheetRef: sheet,
    confirmacao: {
      // Busy until the sheet has gone: a second press would be refused.
      flOcupado: flEnviando || (cancelado !== undefined && cancelado === itemSendoCancelado),
      onSim: () => void onSim(),
      onNao: () => void setTimeout(fechar, ESPERA_MS, pedido.current),
    },
  };
}
