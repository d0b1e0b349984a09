import type {HorarioAvaliacao} from '@/api/main/agendamentoTypes';
import {porDia} from '../../porDia';

export interface DiaAvaliacao {
  dtAvaliacao: string;
  /** The number of free places in all slots of the day. Slots that the student can't book count too. */
  vagasTotais: number;
  /** True for the day on which the student has booked the exam, if the booking can still be cancelled. */
  collapseClass: boolean;
  item: HorarioAvaliacao[];
}

const vagasDe = ({nrVagasDisponiveis}: HorarioAvaliacao) => Number(nrVagasDisponiveis) || 0;

/** The days on which a study centre offers an exam. */
export const montaListaHorarios = (horarios: readonly HorarioAvaliacao[]): DiaAvaliacao[] =>
  porDia(horarios, ({dtAvaliacao}) => dtAvaliacao).map(({dia, itens}) => ({
    dtAvaliacao: dia,
    vagasTotais: itens.reduce((soma, horario) => soma + vagasDe(horario), 0),
    collapseClass: itens.some(({flPodeCancelarAgendamento}) => flPodeCancelarAgendamento),
    item: itens,
  }));
