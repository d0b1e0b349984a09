import type {
  AgendamentoAvaliacaoDigital,
  ServicoProvaSubstitutiva,
} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useAoVoltarAoTopo} from '../../../../core/hooks/useAoVoltarAoTopo';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {dialog} from '../../../../core/platform/dialog';
import {naSessao} from '../../../../core/session/naSessao';
import {session} from '../../../../core/session/session';

const {registrar} = eventosDaTela('ConfirmarAgendamentoComponent');

const FALHA = 'Falha na criação do serviço para Prova substitutiva.';

/** Services that no booking has used yet: a slot that has just filled up must not cost a second fee. */
const gerados = new Map<string, ServicoProvaSubstitutiva>();

/** The paid service without which a substitute exam can't be booked. */
export function useServicoProvaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const api = useMainApi();
  const avisar = useAoVoltarAoTopo((titulo: string) => dialog.alert(titulo));
  const {idQuestionario, cdAluno, cdDisciplina} = agendamento;
  const chave = () => JSON.stringify([cdAluno ?? session.number(), String(idQuestionario)]);

  return {
    /** That of an earlier try, or a new one; nothing when there is none, which the student hears. */
    gerarServico: async (): Promise<ServicoProvaSubstitutiva | undefined> => {
      const guardado = gerados.get(chave());
      if (guardado) return guardado;
      const isAtual = naSessao();
      const doAluno = chave();
      const {ok, data} = await api.gerarServicoProvaSub({idQuestionario, cdAluno, origem: 'NORVEL_APP'});
      if (ok && data?.idServico) gerados.set(doAluno, data);
      if (!isAtual()) return undefined;
      if (!ok || !data?.idServico) {
        avisar(ok ? `${FALHA} Id do serviço não encontrado.` : FALHA);
        return undefined;
      }
      void registrar('FINALIZOU', {
        tipoConteudo: 'AGENDAMENTO SUB',
        conteudo: idQuestionario,
        shortname: cdDisciplina,
      });
      return data;
    },
    usarServico: () => void gerados.delete(chave()),
  };
}
