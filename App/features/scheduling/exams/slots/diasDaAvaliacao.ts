import type {HorarioAvaliacao} from '@/api/main/agendamentoTypes';
import {porDia} from '../../porDia';

export interface DiaAvaliacao {
  dtAvaliacao: string;
  /** Includes the places of slots that the student can't book. */
  vagasTotais: number;
  /** True on the day of the student's booking, as long as it can be cancelled. */
  collapseClass: boolean;
  item: HorarioAvaliacao[];
}

const vagasDe = ({nrVagasDisponiveis}: HorarioAvaliacao) => Number(nrVagasDisponiveis) || 0;

export const montaListaHorarios = (horarios: readonly HorarioAvaliacao[]): DiaAvaliacao[] =>
  porDia(horarios, ({dtAvaliacao}) => dtAvaliacao).map(({dia, itens}) => ({
    dtAvaliacao: dia,
    vagasTotais: itens.reduce((soma, horario) => soma + vagasDe(horario), 0),
    collapseClass: itens.some(({flPodeCancelarAgendamento}) => flPodeCancelarAgendamento),
    item: itens,
  }));
