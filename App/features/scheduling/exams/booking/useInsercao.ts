/*
 * Sends one booking through `enviarReserva`, together with what is needed to find out whether it
 * has arrived: the exam's record from before and a way to read the present one. A record counts
 * only if the exam is booked at exactly this place, day and time.
 */
import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {mainApi} from '@/api/main/MainApi';
import {enviarReserva} from '../../enviarReserva';
import {isReservado} from '../respostaDoAgendamento';
import {useSituacaoDoExame} from '../useSituacaoDoExame';

/** The server would count a repeated booking as a change, and a booking can be changed only twice. */
export function useInsercao(agendamento: AgendamentoAvaliacaoDigital) {
  const api = mainApi();
  const situacaoDoExame = useSituacaoDoExame();

  return (polo: PoloAvaliacao, horario: HorarioAvaliacao) => {
    const {idQuestionario, idPolo} = polo;
    const {dtAvaliacao, idHorario} = horario;
    const corpo = {idQuestionario, idPolo, dtAvaliacao, idHorario, dsDispositivo: 'APP'} as const;
    const noHorario = (exame: AgendamentoAvaliacaoDigital | null) =>
      exame && isReservado(exame, polo, horario) ? [exame] : [];
    // The key holds the whole body, so another place, day or time of the same exam gets another
    // key.
    return enviarReserva({
      key: `agendamento de prova ${JSON.stringify(corpo)}`,
      send: () => api.postAgendamento(corpo),
      async findRecords() {
        const agora = await situacaoDoExame(agendamento);
        // Undefined is passed on rather than turned into an empty list, which would claim that the
        // slot isn't booked.
        return agora === undefined ? undefined : noHorario(agora);
      },
      idOf: ({idQuestionarioAluno}) => idQuestionarioAluno,
      recordsBefore: noHorario(agendamento),
    });
  };
}
