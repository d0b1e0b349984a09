import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../api/main/MainApi';
import type {Codigo} from '../../../api/types';
import {naSessao} from '../../../core/session/naSessao';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {avisos} from '../avisos';
import {useUmAgendamentoPorVez} from '../useUmAgendamentoPorVez';
import {agendamentoLog} from './agendamentoLog';
import {ditoDosAgendamentos} from './ditoDosAgendamentos';
import {falhaDaResposta, foiCancelado} from './respostaDoAgendamento';
import {useSituacaoDoExame} from './useSituacaoDoExame';
import {esperarAviso, esperarFolha} from './voltarParaListagem';

const NAO_CANCELADO = 'Não foi possível cancelar o agendamento';

interface Opcoes {
  fecharFolhas: () => void;
  /** Leads back to the list. */
  aoCancelar: () => void;
  /** Nobody knows whether it took effect: the list has to be read again. */
  aoFalhar: () => void;
}

/** Cancels a booking. It goes on when its sheet is closed. */
export function useCancelarAgendamento({fecharFolhas, aoCancelar, aoFalhar}: Opcoes) {
  const api = useMainApi();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const situacaoDoExame = useSituacaoDoExame();
  const {isRunning: flEnviando, once: umaPorVez} = useUmAgendamentoPorVez();

  const cancelar = (
    agendamento: AgendamentoAvaliacaoDigital,
    idQuestionarioAluno: Codigo | null | undefined,
  ) =>
    umaPorVez(async () => {
      if (!idQuestionarioAluno) return avisos.problema(NAO_CANCELADO);
      const isAtual = naSessao();
      setAgendamentoSendoRealizado(undefined);
      const falha = falhaDaResposta(await api.cancelarAgendamento({idQuestionarioAluno}), NAO_CANCELADO);
      const flFalhou = falha && !foiCancelado(await situacaoDoExame(agendamento), idQuestionarioAluno);
      if (!isAtual()) return;
      if (flFalhou) {
        agendamentoLog.erroAoCancelar(idQuestionarioAluno, falha.dsRetorno);
        avisos.problema(falha.dsMensagem);
        aoFalhar();
        return;
      }
      ditoDosAgendamentos.cancelado(agendamento, idQuestionarioAluno);
      await esperarAviso();
      if (!isAtual()) return;
      agendamentoLog.cancelou(idQuestionarioAluno);
      avisos.sucesso('Agendamento cancelado!');
      fecharFolhas();
      setAgendamentoSendoRealizado(undefined);
      aoCancelar();
      // Its button stays busy for as long as it can be seen.
      await esperarFolha();
    });

  return {flEnviando, cancelar};
}
