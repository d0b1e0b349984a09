import {useRef} from 'react';

import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {gravou} from '../../../../core/hooks/useRelerAposGravar';
import {naSessao} from '../../../../core/session/naSessao';
import {useAgendamentoAvaliacaoDigitalContext} from '../../AgendamentoAvaliacaoDigitalProvider';
import {avisos} from '../../avisos';
import {useUmPorVez} from '../../useUmPorVez';
import {agendamentoLog} from '../agendamentoLog';
import {falhaDaResposta, foiAgendado} from '../respostaDoAgendamento';
import {useSituacaoDoExame} from '../useSituacaoDoExame';
import {esperarAviso, useVoltarParaListagem} from '../voltarParaListagem';
import {isSubstitutiva, perguntarServicoPago} from './provaSubstitutiva';
import {useServicoProvaSubstitutiva} from './useServicoProvaSubstitutiva';
import {useSucessoDaSubstitutiva} from './useSucessoDaSubstitutiva';

/** Books a slot, or moves the booking there. It goes on when its sheet is closed. */
export function useAgendar(agendamento: AgendamentoAvaliacaoDigital, fecharFolhas: () => void) {
  const api = useMainApi();
  const {setAgendamentoSendoRealizado} = useAgendamentoAvaliacaoDigitalContext();
  const situacaoDoExame = useSituacaoDoExame();
  const {flEnviando, umPorVez} = useUmPorVez();
  const voltarParaListagem = useVoltarParaListagem();
  const {gerarServico, usarServico} = useServicoProvaSubstitutiva(agendamento);
  const contarSucesso = useSucessoDaSubstitutiva();
  const perguntando = useRef(false);

  /** Tells whether the server has booked the slot; the student hears why it hasn't. */
  const inserir = async (polo: PoloAvaliacao, horario: HorarioAvaliacao): Promise<boolean> => {
    const isAtual = naSessao();
    const {idQuestionario, idPolo} = polo;
    const {dtAvaliacao, idHorario} = horario;
    const falha = falhaDaResposta(
      await api.postAgendamento({idQuestionario, idPolo, dtAvaliacao, idHorario, dsDispositivo: 'APP'}),
      'Não foi possível realizar o agendamento',
      'Erro ao agendar',
    );
    const flFalhou = falha && !foiAgendado(agendamento, await situacaoDoExame(agendamento), polo, horario);
    if (!flFalhou) usarServico();
    if (!isAtual()) return false;
    if (flFalhou) {
      // Nobody knows whether it took effect: the list below reads it when the student is back there.
      gravou();
      agendamentoLog.erroAoAgendar(idQuestionario, falha.dsRetorno);
      avisos.problema(falha.dsMensagem);
      return false;
    }
    agendamentoLog.agendou(idQuestionario);
    avisos.sucesso('Agendamento realizado!');
    fecharFolhas();
    setAgendamentoSendoRealizado(undefined);
    return true;
  };

  const agendarComum = async (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
    if (!(await inserir(polo, horario))) return;
    await esperarAviso();
    voltarParaListagem();
  };
  const agendarSubstitutiva = async (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
    const servico = await gerarServico();
    if (!servico || !(await inserir(polo, horario))) return;
    contarSucesso(servico.exemptionType);
  };

  return {
    flEnviando,
    agendar: (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
      if (!isSubstitutiva(agendamento)) return void umPorVez(() => agendarComum(polo, horario));
      // A second tap would put the question there twice.
      if (perguntando.current) return undefined;
      perguntando.current = true;
      const isAtual = naSessao();
      return perguntarServicoPago(flSim => {
        perguntando.current = false;
        if (flSim && isAtual()) void umPorVez(() => agendarSubstitutiva(polo, horario));
      });
    },
  };
}
