/*
 * Cancels the booking of an exam and tells the student how it ended. `send` makes the request
 * through `enviarReserva`, which also gets a way to look up whether the booking is gone. After a
 * success the sheets close and the list opens; after a failure the student gets the server's
 * message or a general one, and other screens are told to reload.
 */
import type {AgendamentoAvaliacaoDigital} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import type {Codigo} from '@/api/types';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import type {Outcome} from '@/core/http/sendOnce';
import {captureSession} from '@/core/session/captureSession';
import {sentenceCase} from '@/core/texts/names';
import {showSuccessToast} from '@/shared/toasts/showToast';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {enviarReserva} from '../enviarReserva';
import {darTempoDeLerAviso} from '../esperas';
import {problema} from '../problema';
import {abrirListagem} from './abrirListagem';
import {agendamentoLog} from './agendamentoLog';
import {ditoDosAgendamentos} from './ditoDosAgendamentos';
import {falhaDaResposta} from './respostaDoAgendamento';
import {useSituacaoDoExame} from './useSituacaoDoExame';

const NAO_CANCELADO = 'Não foi possível cancelar o agendamento';

export function useCancelarAgendamento(
  agendamento: AgendamentoAvaliacaoDigital | undefined,
  fecharFolhas: () => void,
) {
  const api = mainApi();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const situacaoDoExame = useSituacaoDoExame();
  const nome = sentenceCase(agendamento?.nmDisciplina);

  const {send: cancelar, flEnviando} = useSendAndTell({
    operation: `agendamento de prova ${agendamento?.id}`,
    about: nome,
    async send(idQuestionarioAluno: Codigo | null | undefined): Promise<Outcome | undefined> {
      // Callers may have no exam or id yet. This ends as a failure before anything is sent or
      // changed.
      if (!agendamento || !idQuestionarioAluno) return {end: 'falhou'};
      // Taken before the first wait, so that the check further down compares with the session in
      // which the student confirmed.
      const isAtual = captureSession();
      setAgendamentoSendoRealizado(undefined);
      const desfecho = await enviarReserva({
        key: `cancelamento de prova ${idQuestionarioAluno}`,
        send: () => api.cancelarAgendamento({idQuestionarioAluno}),
        // Has three answers: undefined if the state of the exam couldn't be learned, true if the
        // exam is there without a booking, and false if it is still booked or `situacaoDoExame`
        // gives null. Treating undefined as false would turn a failed lookup into a claim about
        // the booking.
        async findRecords() {
          const agora = await situacaoDoExame(agendamento);
          // A booking moved to another slot is still a booking.
          return agora === undefined ? undefined : agora !== null && !agora.flAgendado;
        },
        recordsBefore: [],
      });
      // If the session changed during the request, the result is dropped: nothing is logged, noted
      // or announced under the new one.
      if (!isAtual()) return undefined;
      if (desfecho.end === 'enviado') {
        // Noted before the pause, because lists of active exams go through `ditoDosAgendamentos`
        // when they are read, and one may be read during the pause.
        ditoDosAgendamentos.cancelado(agendamento);
        await darTempoDeLerAviso();
      } else {
        const {dsRetorno} = falhaDaResposta(desfecho.answer, NAO_CANCELADO);
        agendamentoLog.erroAoCancelar(idQuestionarioAluno, dsRetorno);
        // The booking may have been moved elsewhere, or cancelled after all.
        announceSave();
      }
      return desfecho;
    },
    // Runs after `send` has ended, so the sheet stays open during the pause above and closes just
    // before the list opens.
    ifSent(_, idQuestionarioAluno) {
      agendamentoLog.cancelou(idQuestionarioAluno);
      fecharFolhas();
      return {
        message: ['Sucesso!', 'Agendamento cancelado!'],
        messageIfAway: ['Agendamento cancelado!', nome],
        show: showSuccessToast,
        next: abrirListagem,
        // The list opens anew and loads by itself.
        isShown: true,
      };
    },
    // Works the message out again from the same answer, with the same fallback text as the log.
    ifFailed: ({answer}) => problema(falhaDaResposta(answer, NAO_CANCELADO).dsMensagem),
  });

  return {flEnviando, cancelar};
}
