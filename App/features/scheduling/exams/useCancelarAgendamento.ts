import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {captureSession} from '@/core/session/captureSession';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {enviarReserva} from '../enviarReserva';
import {esperarAviso, esperarFolha} from '../esperas';
import {agendamentoLog} from './agendamentoLog';
import {ditoDosAgendamentos} from './ditoDosAgendamentos';
import {falhaDaResposta} from './respostaDoAgendamento';
import {useSituacaoDoExame} from './useSituacaoDoExame';
import {useUmExamePorVez} from './useUmExamePorVez';

const NAO_CANCELADO = 'Não foi possível cancelar o agendamento';

interface Opcoes {
  fecharFolhas: () => void;
  /** Runs after a successful cancellation and leads back to the list. */
  aoCancelar: () => void;
}

/** Cancels a booking of the exam. */
export function useCancelarAgendamento(
  agendamento: AgendamentoAvaliacaoDigital | undefined,
  {fecharFolhas, aoCancelar}: Opcoes,
) {
  const api = mainApi();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const situacaoDoExame = useSituacaoDoExame();
  const {flEnviando, once: umaPorVez, avisar} = useUmExamePorVez(agendamento);

  const cancelar = (idQuestionarioAluno: Codigo | null | undefined) =>
    umaPorVez(async () => {
      if (!agendamento || !idQuestionarioAluno) return avisar.problema(NAO_CANCELADO);
      const isAtual = captureSession();
      setAgendamentoSendoRealizado(undefined);
      const {end, answer} = await enviarReserva({
        key: `cancelamento de prova ${idQuestionarioAluno}`,
        send: () => api.cancelarAgendamento({idQuestionarioAluno}),
        async findRecords() {
          const agora = await situacaoDoExame(agendamento);
          // The cancellation has succeeded only if the exam isn't booked at all any more. A booking moved to another
          // slot is still a booking.
          return agora === undefined ? undefined : agora !== null && !agora.flAgendado;
        },
        recordsBefore: [],
      });
      if (!isAtual()) return;
      if (end !== 'enviado') {
        const {dsMensagem, dsRetorno} = falhaDaResposta(answer, NAO_CANCELADO);
        agendamentoLog.erroAoCancelar(idQuestionarioAluno, dsRetorno);
        if (end === 'falhou') avisar.problema(dsMensagem);
        announceSave();
        return;
      }
      ditoDosAgendamentos.cancelado(agendamento, idQuestionarioAluno);
      await esperarAviso();
      if (!isAtual()) return;
      agendamentoLog.cancelou(idQuestionarioAluno);
      avisar.sucesso('Agendamento cancelado!');
      fecharFolhas();
      setAgendamentoSendoRealizado(undefined);
      aoCancelar();
      await esperarFolha();
    });

  return {flEnviando, cancelar};
}
