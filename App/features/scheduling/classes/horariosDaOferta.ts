/*
 * Turns the loaded slots of practical classes into the days and times to choose from, and the
 * chosen slot into the body of a request. `horariosParaEscolher` prepares the list that
 * `diasDaOferta` and `horariosDoDia` then read. `corpoDoAgendamento` builds on
 * `dadosDoAgendamento`, which lets a slot override its class. `mesmoHorario` recognises a slot
 * again in the student's bookings.
 */
import type {
  OfertaAgendamento,
  OfertaAgendamentoItem,
  OfertaAgendamentoItemAluno,
} from '@/api/main/ambiente/aulasPraticasTypes';
import {isSameId} from '@/core/texts/isSameId';
import {horaEMinuto} from '../horaEMinuto';
import {porDia} from '../porDia';
import {getDataFormatadaDDMMYYYY, horarioDaAula} from './datasDaAula';

export interface Dia {
  id: string;
  name: string;
  dtOferta: string;
}

export interface Horario {
  id: string;
  name: string;
  data: OfertaAgendamentoItem;
}

export const diaDe = (dtOferta: string): Dia => ({
  id: dtOferta,
  name: getDataFormatadaDDMMYYYY(dtOferta),
  dtOferta,
});

/**
 * Passed straight to `map`, it takes the index as `posicao`, so ids run from `"0"` within one
 * day's list. A direct call gives `"-1"`, which no list entry has.
 */
export const horarioDe = (data: OfertaAgendamentoItem, posicao = -1): Horario => ({
  id: String(posicao),
  name: horarioDaAula(data),
  data,
});

/** A booking names its class in `ofertaAgendamentoItem`. */
export const idDaOferta = ({ofertaAgendamentoItem, idOfertaAgendamento}: OfertaAgendamento) =>
  ofertaAgendamentoItem?.idOfertaAgendamento ?? idOfertaAgendamento;

/** The cast does no harm, because a request with a missing code fails. */
export const codigosDe = ({
  nrAno,
  nrSemestre,
  cdCurso,
  cdDisciplina,
}: Pick<OfertaAgendamento, 'nrAno' | 'nrSemestre' | 'cdCurso' | 'cdDisciplina'>) =>
  [nrAno, nrSemestre, cdCurso, cdDisciplina] as [string, string, string, string];

export function horariosParaEscolher(
  carregados: readonly OfertaAgendamentoItem[] | undefined,
  {ofertaAgendamentoItem: agendado}: OfertaAgendamento,
): readonly OfertaAgendamentoItem[] {
  // Until the slots have loaded, not even the booked one is offered.
  if (!carregados) return [];
  return agendado?.idOfertaAgendamento ? [...carregados, agendado] : carregados;
}

export function diasDaOferta(
  horarios: readonly OfertaAgendamentoItem[],
  idOferta: OfertaAgendamento['idOfertaAgendamento'],
): Dia[] {
  // Slots without a date are dropped before grouping, as they cannot become a day.
  const daOferta = horarios.filter(
    ({idOfertaAgendamento, dtOferta}) => dtOferta && isSameId(idOfertaAgendamento, idOferta),
  );
  return porDia(daOferta, ({dtOferta}) => dtOferta).map(({dia}) => diaDe(dia));
}

/** Unlike `diasDaOferta`, this includes the slots of other practical classes. */
export const horariosDoDia = (horarios: readonly OfertaAgendamentoItem[], dia: Dia | undefined): Horario[] =>
  horarios.filter(({dtOferta}) => dtOferta === dia?.dtOferta).map(horarioDe);

export function dadosDoAgendamento(
  item: OfertaAgendamento,
  horario: OfertaAgendamentoItem,
): OfertaAgendamento {
  // Empty values are removed first, because a spread null would erase the value of the class.
  // `ofertaAgendamentoItem` still receives the slot whole, nulls included.
  const doHorario = Object.entries(horario).filter(([, valor]) => valor !== null && valor !== undefined);
  return {...item, ...Object.fromEntries(doHorario), ofertaAgendamentoItem: horario};
}

export function corpoDoAgendamento(
  item: OfertaAgendamento,
  ofertaAgendamentoItem: OfertaAgendamentoItem,
): OfertaAgendamentoItemAluno {
  // Only the four codes come from the merged data. Both ids are read from `item`, so an `id` on
  // the slot cannot replace the booking's. Null becomes undefined, which JSON leaves out.
  const {nrAno, nrSemestre, cdCurso, cdDisciplina} = dadosDoAgendamento(item, ofertaAgendamentoItem);
  return {
    tpPresenca: null,
    flAtivo: 1,
    flDelete: 0,
    dhDelete: null,
    nrAno: nrAno ?? undefined,
    nrSemestre: nrSemestre ?? undefined,
    cdCurso: cdCurso ?? undefined,
    cdDisciplina: cdDisciplina ?? undefined,
    ofertaAgendamentoItem,
    id: item.id ?? undefined,
    idOfertaAgendamentoItemAluno: item.idOfertaAgendamentoItemAluno ?? undefined,
  };
}

/**
 * The class id alone is not enough, since one class can have several slots, even on the same day.
 */
const CAMPOS = ['idOfertaAgendamento', 'dtOferta', 'hrInicio', 'hrFim'] as const;

export const mesmoHorario = (
  a: OfertaAgendamentoItem,
  b: OfertaAgendamentoItem | null | undefined,
): boolean => Boolean(b) && CAMPOS.every(campo => horaEMinuto(a[campo]) === horaEMinuto(b?.[campo]));
