import type {Codigo, Texto} from '../../types';

/** A time slot of a practical class. To book it, the app sends the whole record back to the server. */
export interface OfertaAgendamentoItem {
  idOfertaAgendamento?: Codigo;
  /** "yyyy-MM-dd". */
  dtOferta: string;
  hrInicio?: Texto;
  hrFim?: Texto;
}

/**
 * A practical class that the student can book, or one that the student has booked. Only a booked class has
 * `ofertaAgendamentoItem`, its time slot.
 */
export interface OfertaAgendamento {
  idOfertaAgendamento: Codigo;
  nmPolo?: Texto;
  nmSala?: Texto;
  idSala?: Codigo | null;
  nmOferta?: Texto;
  /** The first and the last day of the offer, as "yyyy-MM-dd". */
  dtOferta?: Texto;
  dtExpiraOferta?: Texto;
  /** The last moment at which the student may change or cancel the booking. */
  dtAgendaFim?: Texto;
  nrCapacidadeAlunos?: number | null;
  qtdeDisponivel?: number | null;
  nrAno?: Codigo | null;
  nrSemestre?: Codigo | null;
  cdCurso?: Texto;
  cdDisciplina?: Texto;
  ofertaAgendamentoItem?: OfertaAgendamentoItem | null;
  /** The server sends the id of the student's booking in this field and in the next one. */
  id?: Codigo | null;
  idOfertaAgendamentoItemAluno?: Codigo | null;
}

/** A booking as the app sends it. If `id` is set, it changes that booking. Otherwise it creates a new one. */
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
