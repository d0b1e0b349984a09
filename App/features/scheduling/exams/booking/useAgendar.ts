import {useRef} from 'react';

import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../../api/main/agendamentoTypes';
import {announceSave} from '../../../../core/hooks/useReloadAfterSave';
import {naSessao} from '../../../../core/session/naSessao';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {avisos} from '../../avisos';
import {useUmAgendamentoPorVez} from '../../useUmAgendamentoPorVez';
import {agendamentoLog} from '../agendamentoLog';
import {ditoDosAgendamentos} from '../ditoDosAgendamentos';
import {esperarAviso, useVoltarParaListagem} from '../voltarParaListagem';
import {isSubstitutiva, perguntarServicoPago} from './provaSubstitutiva';
import {useInsercao} from './useInsercao';
import {useServicoProvaSubstitutiva} from './useServicoProvaSubstitutiva';
import {useSucessoDaSubstitutiva} from './useSucessoDaSubstitutiva';

/** Books a slot, or moves the booking there. It goes on when its sheet is closed. */
export function useAgendar(agendamento: AgendamentoAvaliacaoDigital, fecharFolhas: () => void) {
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const inserir = useInsercao(agendamento);
  const {isRunning: flEnviando, once: umaPorVez} = useUmAgendamentoPorVez();
  const voltarParaListagem = useVoltarParaListagem();
  const {gerarServico, usarServico} = useServicoProvaSubstitutiva(agendamento);
  const contarSucesso = useSucessoDaSubstitutiva();
  /** Each opening of the confirmation has a slot of its own. */
  const perguntado = useRef<HorarioAvaliacao>(undefined);

  /** Tells whether the server has booked the slot; the student hears how it ended. */
  const agendarHorario = async (polo: PoloAvaliacao, horario: HorarioAvaliacao): Promise<boolean> => {
    const isAtual = naSessao();
    const falha = await inserir(polo, horario);
    if (!falha) usarServico();
    if (!isAtual()) return false;
    if (falha) {
      // It may have taken effect all the same: the list below reads it when the student is back there.
      announceSave();
      agendamentoLog.erroAoAgendar(polo.idQuestionario, falha.dsRetorno);
      avisos.problema(falha.dsMensagem);
      return false;
    }
    ditoDosAgendamentos.agendado(agendamento, polo, horario);
    agendamentoLog.agendou(polo.idQuestionario);
    avisos.sucesso('Agendamento realizado!');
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
    contarSucesso(servico.exemptionType);
  };

  return {
    flEnviando,
    agendar: (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
      if (!isSubstitutiva(agendamento)) return void umaPorVez(() => agendarComum(polo, horario));
      // A second tap would put the question there twice.
      if (perguntado.current === horario) return undefined;
      perguntado.current = horario;
      const isAtual = naSessao();
      return perguntarServicoPago(flSim => {
        perguntado.current = undefined;
        if (flSim && isAtual()) void umaPorVez(() => agendarSubstitutiva(polo, horario));
      });
    },
  };
}
