import type {Codigo, Texto} from '../../types';

export interface OfertaAgendamentoItem {
  idOfertaAgendamento?: Codigo;
  /** "yyyy-MM-dd". */
  dtOferta: string;
  hrInicio?: Texto;
  hrFim?: Texto;
}

export interface OfertaAgendamento {
  idOfertaAgendamento: Codigo;
  nmPolo?: Texto;
  nmSala?: Texto;
  idSala?: Codigo | null;
  nmOferta?: Texto;
  /** The first and the last day, as "yyyy-MM-dd". */
  dtOferta?: Texto;
  dtExpiraOferta?: Texto;
  /** The last day on which the student may change or cancel the booking. */
  dtAgendaFim?: Texto;
  nrCapacidadeAlunos?: number | null;
  qtdeDisponivel?: number | null;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
  cdCurso?: Texto;
  cdDisciplina?: Texto;
  /** Only set for a class that the student has booked. */
  ofertaAgendamentoItem?: OfertaAgendamentoItem | null;
  /** The id of the student's booking, like the next field. */
  id?: Codigo | null;
  idOfertaAgendamentoItemAluno?: Codigo | null;
}

export interface OfertaAgendamentoItemAluno {
  tpPresenca: null;
  flAtivo: 1;
  flDelete: 0;
  dhDelete: null;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
  cdCurso?: Texto;
  cdDisciplina?: Texto;
  ofertaAgendamentoItem: OfertaAgendamentoItem;
  id?: Codigo | null;
  idOfertaAgendamentoItemAluno?: Codigo | null;
}
