import {useRef} from 'react';

import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {isDecidido} from '../../../../core/http/isDecidido';
import {type Falha, falhaDaResposta, foiAgendado} from '../respostaDoAgendamento';
import {useSituacaoDoExame} from '../useSituacaoDoExame';

const NAO_AGENDADO: Falha = {
  dsMensagem: 'Não foi possível realizar o agendamento',
  dsRetorno: 'Erro ao agendar',
};

/** Asks the server for a slot, and gives why it wasn't booked; nothing when it was, also where the answer got lost. */
export function useInsercao(agendamento: AgendamentoAvaliacaoDigital) {
  const api = useMainApi();
  const situacaoDoExame = useSituacaoDoExame();
  /** The slot of which nobody could tell whether it was booked. */
  const incerto = useRef<string>(undefined);

  return async (polo: PoloAvaliacao, horario: HorarioAvaliacao): Promise<Falha | undefined> => {
    const {idQuestionario, idPolo} = polo;
    const {dtAvaliacao, idHorario} = horario;
    const slot = JSON.stringify([idPolo, dtAvaliacao, idHorario]);
    /** Whether the server has booked it; nothing while it doesn't tell. */
    const conferir = async () => {
      const agora = await situacaoDoExame(agendamento);
      return agora && foiAgendado(agendamento, agora, polo, horario);
    };
    if (incerto.current === slot) {
      const flAgendado = await conferir();
      // Booked again, it would count as a change, of which there are only two.
      if (flAgendado !== false) return flAgendado ? undefined : NAO_AGENDADO;
    }
    const resposta = await api.postAgendamento({
      idQuestionario,
      idPolo,
      dtAvaliacao,
      idHorario,
      dsDispositivo: 'APP',
    });
    const falha = falhaDaResposta(resposta, NAO_AGENDADO.dsMensagem, NAO_AGENDADO.dsRetorno);
    const flAgendado = !falha || (await conferir());
    incerto.current = flAgendado === undefined && !isDecidido(resposta) ? slot : undefined;
    return flAgendado ? undefined : falha;
  };
}
