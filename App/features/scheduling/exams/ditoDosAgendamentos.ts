import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import type {Codigo} from '@/api/types';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {isSameId} from '@/core/texts/isSameId';
import {isReservado} from './respostaDoAgendamento';

type Exame = AgendamentoAvaliacaoDigital;

const dito = toldAsDone<Exame[]>();

/** Only the server's updated record tells what the student may still do. */
const SEM_BOTOES = {flPodeAgendar: false, flPodeCancelarAgendamento: false};

const contar = ({id}: Exame, isConhecido: (exame: Exame) => boolean, mudanca: Partial<Exame>) =>
  dito.tell(id, exames => {
    const antigo = exames.find(exame => isSameId(exame.id, id));
    if (!antigo || isConhecido(antigo)) return exames;
    return exames.map(exame => (exame === antigo ? {...exame, ...mudanca, ...SEM_BOTOES} : exame));
  });

/** The server's list may contain a booking only later, and a student might pay for a second one. */
export const ditoDosAgendamentos = {
  agendado(exame: Exame, polo: PoloAvaliacao, horario: HorarioAvaliacao): void {
    const {idPolo, nmPolo} = polo;
    const {dtAvaliacao, hrInicial, hrFinal} = horario;
    const reserva = {idPolo, nmPolo, dtAvaliacao, hrInicial, hrFinal};
    contar(exame, agora => isReservado(agora, polo, horario), {
      ...reserva,
      flAgendado: true,
      dsStatus: 'Agendamento realizado',
    });
  },
  cancelado: (exame: Exame, idQuestionarioAluno: Codigo): void =>
    contar(exame, agora => !agora.flAgendado || !isSameId(agora.idQuestionarioAluno, idQuestionarioAluno), {
      flAgendado: false,
      dsStatus: 'Agendamento Cancelado',
    }),
  sobre: (exames: Exame[]): Exame[] => dito.over(exames),
};
