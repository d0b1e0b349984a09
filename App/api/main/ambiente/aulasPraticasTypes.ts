import type {Codigo, Texto} from '../../types';

/** A time slot. Travels back whole in a booking. */
export interface OfertaAgendamentoItem {
  idOfertaAgendamento?: Codigo;
  /** "yyyy-MM-dd". */
  dtOferta: string;
  hrInicio?: Texto;
  hrFim?: Texto;
}

/** A practical class on offer, or the student's booking of one: then it has its slot. */
export interface OfertaAgendamento {
  idOfertaAgendamento: Codigo;
  nmPolo?: Texto;
  nmSala?: Texto;
  idSala?: Codigo | null;
  nmOferta?: Texto;
  /** First and last day, "yyyy-MM-dd". */
  dtOferta?: Texto;
  dtExpiraOferta?: Texto;
  /** Until when a booking may be changed or cancelled. */
  dtAgendaFim?: Texto;
  nrCapacidadeAlunos?: number | null;
  qtdeDisponivel?: number | null;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
  cdCurso?: Texto;
  cdDisciplina?: Texto;
  ofertaAgendamentoItem?: OfertaAgendamentoItem | null;
  /** The booking. */
  id?: Codigo | null;
  idOfertaAgendamentoItemAluno?: Codigo | null;
}

/** A booking as it is sent; with `id` it changes that one. */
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
