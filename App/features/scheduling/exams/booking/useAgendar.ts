import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {useQuestion} from '@/core/hooks/useQuestion';
import {announceSave} from '@/core/hooks/useReloadAfterSave';
import {captureSession} from '@/core/session/captureSession';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {esperarAviso} from '../../esperas';
import {agendamentoLog} from '../agendamentoLog';
import {ditoDosAgendamentos} from '../ditoDosAgendamentos';
import {falhaDaResposta} from '../respostaDoAgendamento';
import {useUmExamePorVez} from '../useUmExamePorVez';
import {useVoltarParaListagem} from '../voltarParaListagem';
import {isSubstitutiva, perguntarServicoPago} from './provaSubstitutiva';
import {useInsercao} from './useInsercao';
import {useServicoProvaSubstitutiva} from './useServicoProvaSubstitutiva';
import {useSucessoDaSubstitutiva} from './useSucessoDaSubstitutiva';

/**
 * Books a slot of an exam, or moves an existing booking to that slot. A substitute exam costs a fee, so the app first
 * orders it from the university as a paid service.
 */
export function useAgendar(agendamento: AgendamentoAvaliacaoDigital, fecharFolhas: () => void) {
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const inserir = useInsercao(agendamento);
  const {flEnviando, once: umaPorVez, avisar} = useUmExamePorVez(agendamento);
  const voltarParaListagem = useVoltarParaListagem();
  const {gerarServico, flJaAgendada} = useServicoProvaSubstitutiva(agendamento);
  const contarSucesso = useSucessoDaSubstitutiva(agendamento);
  const perguntar = useQuestion();

  /** Sends the booking and tells the student the result. Resolves with true if the server has accepted it. */
  const agendarHorario = async (polo: PoloAvaliacao, horario: HorarioAvaliacao): Promise<boolean> => {
    const isAtual = captureSession();
    const {end, answer} = await inserir(polo, horario);
    if (!isAtual()) return false;
    if (end !== 'enviado') {
      const {dsMensagem, dsRetorno} = falhaDaResposta(
        answer,
        'Não foi possível realizar o agendamento',
        'Erro ao agendar',
      );
      agendamentoLog.erroAoAgendar(polo.idQuestionario, dsRetorno);
      if (end === 'falhou') avisar.problema(dsMensagem);
      // Makes the open lists load again, because the slot may have filled up.
      announceSave();
      return false;
    }
    ditoDosAgendamentos.agendado(agendamento, polo, horario);
    agendamentoLog.agendou(polo.idQuestionario);
    avisar.sucesso('Agendamento realizado!');
    fecharFolhas();
    setAgendamentoSendoRealizado(undefined);
    return true;
  };

  const agendarComum = async (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
    if (!(await agendarHorario(polo, horario))) return;
    await esperarAviso();
    voltarParaListagem();
  };
  const agendarSubstitutiva = async (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
    const servico = await gerarServico();
    if (!servico || !(await agendarHorario(polo, horario))) return;
    await servico.usar();
    contarSucesso(servico.exemptionType);
  };

  return {
    flEnviando,
    agendar(polo: PoloAvaliacao, horario: HorarioAvaliacao): void {
      if (!isSubstitutiva(agendamento)) return void umaPorVez(() => agendarComum(polo, horario));
      const isAtual = captureSession();
      perguntarServicoPago(perguntar, flJaAgendada, () => {
        if (isAtual()) void umaPorVez(() => agendarSubstitutiva(polo, horario));
      });
    },
  };
}
