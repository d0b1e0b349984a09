import {useRef} from 'react';

import type {
  AgendamentoAvaliacaoDigital,
  HorarioAvaliacao,
  PoloAvaliacao,
} from '../../../../api/main/agendamentoTypes';
import {useMainApi} from '../../../../api/main/MainApi';
import {type Falha, falhaDaResposta, foiAgendado} from '../respostaDoAgendamento';
import {useSituacaoDoExame} from '../useSituacaoDoExame';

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
    const conferir = async () => {
      const agora = await situacaoDoExame(agendamento);
      incerto.current = agora ? undefined : slot;
      return foiAgendado(agendamento, agora, polo, horario);
    };
    // Booked again, it would count as a change, of which there are only two.
    if (incerto.current === slot && (await conferir())) return undefined;
    const falha = falhaDaResposta(
      await api.postAgendamento({idQuestionario, idPolo, dtAvaliacao, idHorario, dsDispositivo: 'APP'}),
      'Não foi possível realizar o agendamento',
      'Erro ao agendar',
    );
    return falha && !(await conferir()) ? falha : undefined;
  };
}
