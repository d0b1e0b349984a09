import type {
  OfertaAgendamento,
  OfertaAgendamentoItem,
  OfertaAgendamentoItemAluno,
} from '@/api/main/ambiente/aulasPraticasTypes';
import {isSameId} from '@/core/texts/isSameId';
import {porDia} from '../porDia';
import {getDataFormatadaDDMMYYYY, horarioDaAula} from './datasDaAula';

/** A day that the student can choose. */
export interface Dia {
  id: string;
  name: string;
  dtOferta: string;
}

/** A time that the student can choose. `data` is the server's record of this time. */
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

export const horarioDe = (data: OfertaAgendamentoItem, posicao = -1): Horario => ({
  id: String(posicao),
  name: horarioDaAula(data),
  data,
});

/**
 * The id of the practical class whose times the student can choose. The given record is either a class on offer or
 * the student's booking of one.
 */
export const idDaOferta = ({ofertaAgendamentoItem, idOfertaAgendamento}: OfertaAgendamento) =>
  ofertaAgendamentoItem?.idOfertaAgendamento ?? idOfertaAgendamento;

/**
 * Year, term, course and subject in the order in which the requests need them. If one of them is missing, the request
 * fails.
 */
export const codigosDe = ({
  nrAno,
  nrSemestre,
  cdCurso,
  cdDisciplina,
}: Pick<OfertaAgendamento, 'nrAno' | 'nrSemestre' | 'cdCurso' | 'cdDisciplina'>) =>
  [nrAno, nrSemestre, cdCurso, cdDisciplina] as [string, string, string, string];

/** The slots that the student can choose from. If a booking is being changed, its present slot is among them. */
export function horariosParaEscolher(
  carregados: readonly OfertaAgendamentoItem[] | undefined,
  {ofertaAgendamentoItem: agendado}: OfertaAgendamento,
): readonly OfertaAgendamentoItem[] {
  if (!carregados) return [];
  return agendado?.idOfertaAgendamento ? [...carregados, agendado] : carregados;
}

/** The days on which a practical class takes place. Each day is listed once, in the order of the slots. */
export function diasDaOferta(
  horarios: readonly OfertaAgendamentoItem[],
  idOferta: OfertaAgendamento['idOfertaAgendamento'],
): Dia[] {
  const daOferta = horarios.filter(
    ({idOfertaAgendamento, dtOferta}) => dtOferta && isSameId(idOfertaAgendamento, idOferta),
  );
  return porDia(daOferta, ({dtOferta}) => dtOferta).map(({dia}) => diaDe(dia));
}

/** All slots on this day, including those of other practical classes that the subject offers. */
export const horariosDoDia = (horarios: readonly OfertaAgendamentoItem[], dia: Dia | undefined): Horario[] =>
  horarios.filter(({dtOferta}) => dtOferta === dia?.dtOferta).map(horarioDe);

/**
 * The data that the student confirms. The values of the slot, such as its place, replace those of the class on offer.
 */
export function dadosDoAgendamento(
  item: OfertaAgendamento,
  horario: OfertaAgendamentoItem,
): OfertaAgendamento {
  const doHorario = Object.entries(horario).filter(([, valor]) => valor !== null && valor !== undefined);
  return {...item, ...Object.fromEntries(doHorario), ofertaAgendamentoItem: horario};
}

export function corpoDoAgendamento(
  item: OfertaAgendamento,
  ofertaAgendamentoItem: OfertaAgendamentoItem,
): OfertaAgendamentoItemAluno {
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

const CAMPOS = ['idOfertaAgendamento', 'dtOferta', 'hrInicio', 'hrFim'] as const;

export const mesmoHorario = (
  a: OfertaAgendamentoItem,
  b: OfertaAgendamentoItem | null | undefined,
): boolean => Boolean(b) && CAMPOS.every(campo => String(a[campo] ?? '') === String(b?.[campo] ?? ''));
