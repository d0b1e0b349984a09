import type {HorarioAvaliacao} from '../../../../api/main/agendamentoTypes';
import {porDia} from '../../porDia';

export interface DiaAvaliacao {
  dtAvaliacao: string;
  /** The free places of all its slots, whether they can be booked or not. */
  vagasTotais: number;
  /** It holds the student's booking, which can still be cancelled. */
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
