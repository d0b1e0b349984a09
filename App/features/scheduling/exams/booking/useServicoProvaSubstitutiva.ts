import type {
  AgendamentoAvaliacaoDigital,
  ServicoProvaSubstitutiva,
} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {useWhenOnTop} from '../../../../core/hooks/useWhenOnTop';
import {isDecidido} from '../../../../core/http/isDecidido';
import {eventosDaTela} from '../../../../core/log/eventosDaTela';
import {dialog} from '../../../../core/platform/dialog';
import {naSessao} from '../../../../core/session/naSessao';
import {session} from '../../../../core/session/session';

const {registrar} = eventosDaTela('ConfirmarAgendamentoComponent');

const FALHA = 'Falha na criação do serviço para Prova substitutiva.';
// A second one would cost a second fee.
const TALVEZ_GERADO =
  'O serviço pode ter sido gerado mesmo assim. Antes de tentar de novo, veja no Financeiro se já existe a cobrança.';

interface Gerado {
  servico: ServicoProvaSubstitutiva;
  /** The booking that the exam had then. */
  reserva: string | undefined;
}

/** Services that no booking has used yet: a slot that has just filled up must not cost a second fee. */
const gerados = new Map<string, Gerado>();

const reservaDe = ({flAgendado, idQuestionarioAluno}: AgendamentoAvaliacaoDigital) =>
  flAgendado ? String(idQuestionarioAluno) : undefined;

/** The paid service without which a substitute exam can't be booked. */
export function useServicoProvaSubstitutiva(agendamento: AgendamentoAvaliacaoDigital) {
  const api = useMainApi();
  const avisar = useWhenOnTop((titulo: string, texto?: string) => dialog.alert(titulo, texto));
  const {idQuestionario, cdAluno, cdDisciplina} = agendamento;
  const chave = () => JSON.stringify([cdAluno ?? session.number(), String(idQuestionario)]);

  return {
    /** That of an earlier try, or a new one; nothing when there is none, which the student hears. */
    gerarServico: async (): Promise<ServicoProvaSubstitutiva | undefined> => {
      const guardado = gerados.get(chave());
      const reserva = reservaDe(agendamento);
      // A booking made since has used it, although its answer got lost.
      if (guardado && (!reserva || reserva === guardado.reserva)) return guardado.servico;
      const isAtual = naSessao();
      const doAluno = chave();
      const resposta = await api.gerarServicoProvaSub({idQuestionario, cdAluno, origem: 'NORVEL_APP'});
      const {ok, data} = resposta;
      if (ok && data?.idServico) gerados.set(doAluno, {servico: data, reserva});
      if (!isAtual()) return undefined;
      if (!ok || !data?.idServico) {
        if (ok) avisar(`${FALHA} Id do serviço não encontrado.`);
        else avisar(FALHA, isDecidido(resposta) ? undefined : TALVEZ_GERADO);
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
