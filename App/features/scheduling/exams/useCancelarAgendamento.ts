import type {AgendamentoAvaliacaoDigital} from '../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../api/main/MainApi';
import type {Codigo} from '../../../api/types';
import {naSessao} from '../../../core/session/naSessao';
import {useAgendamentoAvaliacaoDigitalContext} from '../AgendamentoAvaliacaoDigitalProvider';
import {avisos} from '../avisos';
import {useUmPorVez} from '../useUmPorVez';
import {agendamentoLog} from './agendamentoLog';
import {falhaDaResposta, foiCancelado} from './respostaDoAgendamento';
import {useSituacaoDoExame} from './useSituacaoDoExame';
import {esperarAviso, esperarFolha} from './voltarParaListagem';

/** Cancels a booking. It goes on when its sheet is closed, and `aoCancelar` leads back to the list. */
export function useCancelarAgendamento(fecharFolhas: () => void, aoCancelar: () => void) {
  const api = useMainApi();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const situacaoDoExame = useSituacaoDoExame();
  const {flEnviando, umPorVez} = useUmPorVez();

  const cancelar = (
    agendamento: AgendamentoAvaliacaoDigital,
    idQuestionarioAluno: Codigo | null | undefined,
  ) =>
    umPorVez(async () => {
      if (!idQuestionarioAluno) return;
      const isAtual = naSessao();
      setAgendamentoSendoRealizado(undefined);
      const falha = falhaDaResposta(
        await api.cancelarAgendamento({idQuestionarioAluno}),
        'Não foi possível cancelar o agendamento',
      );
      const flFalhou = falha && !foiCancelado(await situacaoDoExame(agendamento), idQuestionarioAluno);
      if (!isAtual()) return;
      if (flFalhou) {
        agendamentoLog.erroAoCancelar(idQuestionarioAluno, falha.dsRetorno);
        avisos.problema(falha.dsMensagem);
        return;
      }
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
