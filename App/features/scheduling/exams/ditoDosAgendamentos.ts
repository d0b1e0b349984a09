import type {AgendamentoAvaliacaoDigital, HorarioAvaliacao, PoloAvaliacao} from '@/api/main/agendamentoTypes';
import {isSame} from '@/core/basics/isSame';
import {toldAsDone} from '@/core/hooks/toldAsDone';
import {isReservado} from './respostaDoAgendamento';

type Exame = AgendamentoAvaliacaoDigital;

const dito = toldAsDone<Exame[]>();

/** Only the server's updated record tells what the student may still do. */
const SEM_BOTOES = {flPodeAgendar: false, flPodeCancelarAgendamento: false};

const contar = (antes: Exame, mudanca: Partial<Exame>) =>
  dito.tell(antes.id, exames => {
    const antigo = exames.find(exame => isSame(exame, antes));
    if (!antigo) return exames;
    return exames.map(exame => (exame === antigo ? {...exame, ...mudanca, ...SEM_BOTOES} : exame));
  });

/** The server's list may contain a booking only later, and a student might pay for a second one. */
export const ditoDosAgendamentos = {
  agendado(exame: Exame, polo: PoloAvaliacao, horario: HorarioAvaliacao): void {
    if (isReservado(exame, polo, horario)) return;
    const {idPolo, nmPolo} = polo;
    const {dtAvaliacao, hrInicial, hrFinal} = horario;
    const reserva = {idPolo, nmPolo, dtAvaliacao, hrInicial, hrFinal};
    contar(exame, {...reserva, flAgendado: true, dsStatus: 'Agendamento realizado'});
  },
  cancelado(exame: Exame): void {
    if (exame.flAgendado) contar(exame, {flAgendado: false, dsStatus: 'Agendamento Cancelado'});
  },
  sobre: (exames: Exame[]): Exame[] => dito.over(exames),
};
