/*
 * Books an exam at a chosen place and time and tells the student how it went. An ordinary exam is
 * inserted at once; a substitute one first goes through a question about the fee and then through
 * the order of the service. `send` does the requests, and its outcome reaches `ifSent` or
 * `ifFailed`, which choose the texts and the next screen. The order inside `send` matters: the
 * service is ordered first, then the booking is inserted, and only then is the service marked as
 * used.
 */
import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {useQuestion} from '@/core/hooks/useQuestion';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {useSendAndTell} from '@/core/hooks/useSendAndTell';
import type {ApiResponse} from '@/core/http/types';
import {captureSession} from '@/core/session/captureSession';
import {sentenceCase} from '@/core/texts/names';
import {showSuccessToast} from '@/shared/toasts/showToast';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {darTempoDeLerAviso} from '../../esperas';
import {problema} from '../../problema';
import {abrirListagem} from '../abrirListagem';
import {agendamentoLog} from '../agendamentoLog';
import {ditoDosAgendamentos} from '../ditoDosAgendamentos';
import {falhaDaResposta} from '../respostaDoAgendamento';
import {isSubstitutiva, perguntarServicoPago} from './provaSubstitutiva';
import {useInsercao} from './useInsercao';
import {useServicoProvaSubstitutiva} from './useServicoProvaSubstitutiva';
import {useSucessoDaSubstitutiva} from './useSucessoDaSubstitutiva';

const falhaAoAgendar = (answer?: ApiResponse) =>
  falhaDaResposta(answer, 'Não foi possível realizar o agendamento', 'Erro ao agendar');

/** A substitute exam may cost a fee, so it must first be ordered as a paid service. */
export function useAgendar(agendamento: AgendamentoAvaliacaoDigital, fecharFolhas: () => void) {
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const inserir = useInsercao(agendamento);
  const {gerarServico, flJaAgendada} = useServicoProvaSubstitutiva(agendamento);
  // `contarSucesso` gets the same name, because its wait after the dialog runs as this very
  // operation.
  const operation = `agendamento de prova ${agendamento.id}`;
  const contarSucesso = useSucessoDaSubstitutiva(operation);
  const perguntar = useQuestion();
  const flSubstitutiva = isSubstitutiva(agendamento);
  const nome = sentenceCase(agendamento.nmDisciplina);

  const {send, flEnviando} = useSendAndTell({
    operation,
    about: nome,
    async send(polo: PoloAvaliacao, horario: HorarioAvaliacao) {
      const isAtual = captureSession();
      const servico = flSubstitutiva ? await gerarServico() : undefined;
      // Without a service nothing may be inserted. `usePedidoDoServico` has its own dialogs for a
      // failed order, so no message is added here.
      if (flSubstitutiva && !servico) return undefined;
      const desfecho = await inserir(polo, horario);
      // Only a booking that was sent uses up the service. After a failure it stays stored, so that
      // the next try can find it in `gerarServico` instead of ordering and paying again.
      if (desfecho.end === 'enviado') await servico?.usar();
      else if (isAtual()) {
        agendamentoLog.erroAoAgendar(polo.idQuestionario, falhaAoAgendar(desfecho.answer).dsRetorno);
        // The slot may have filled up.
        announceSave();
      }
      // The exemption travels with the outcome because `ifSent` needs it to choose the closing
      // message. It is undefined for an ordinary exam.
      return {...desfecho, exemptionType: servico?.exemptionType};
    },
    ifSent({exemptionType}, polo, horario) {
      ditoDosAgendamentos.agendado(agendamento, polo, horario);
      agendamentoLog.agendou(polo.idQuestionario);
      fecharFolhas();
      setAgendamentoSendoRealizado(undefined);
      return {
        message: ['Sucesso!', 'Agendamento realizado!'],
        messageIfAway: ['Agendamento realizado!', nome],
        async show(dsTitulo, dsTexto) {
          showSuccessToast(dsTitulo, dsTexto);
          // An ordinary exam goes on to the list by itself, so the toast needs time to be read. A
          // substitute exam goes on to a dialog that waits for a tap.
          if (!flSubstitutiva) await darTempoDeLerAviso();
        },
        next: flSubstitutiva ? () => contarSucesso(exemptionType) : abrirListagem,
      };
    },
    ifFailed: ({answer}) => problema(falhaAoAgendar(answer).dsMensagem),
  });

  return {
    flEnviando,
    agendar(polo: PoloAvaliacao, horario: HorarioAvaliacao): void {
      if (!flSubstitutiva) return void send(polo, horario);
      // Captured before the question opens. If the session ends while it is open, the confirm
      // button does nothing, so no order is made in another session.
      const isAtual = captureSession();
      perguntarServicoPago(perguntar, flJaAgendada, () => {
        if (isAtual()) void send(polo, horario);
      });
    },
  };
}
