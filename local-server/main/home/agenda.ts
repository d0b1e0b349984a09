/*
 * Provides the student's calendar of lessons, exams and assignments as one list. All dates hang on
 * the end of the current day in São Paulo, so entries keep their distance to today whenever the
 * state is created.
 */
import type {CompromissoPlanoEstudo} from '../../../App/api/main/ensino/calendario.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/**
 * Shifting by three hours before rounding picks the local day. At 01:00 UTC on the 10th it is
 * still 22:00 on the 9th there, so the result is 02:59 UTC on the 10th.
 */
export const compromissos = state<CompromissoPlanoEstudo[]>('compromissos', ({world}) => {
  // 23:59 in São Paulo, which is three hours behind UTC.
  const endOfToday = Math.floor((world.now() - 3 * HOUR) / DAY + 1) * DAY + 3 * HOUR - 60_000;
  const calculo = {nmDisciplina: 'CÁLCULO I', cdShortName: 'CALC1_51_2026'};
  const banco = {nmDisciplina: 'BANCO DE DADOS', cdShortName: 'BDADO_51_2026'};
  // The exam ends at the very instant at which the request for a substitute exam opens. The
  // entries are not in order of their start.
  return [
    {
      dhInicial: endOfToday + DAY,
      dhFinal: endOfToday + 2 * DAY,
      dsTipoEvento: 'AULA',
      dsSubtipoEvento: 'AULA CONCEITUAL 3',
      dsTipoAlerta: 'AO VIVO',
      ...banco,
    },
    {
      dhInicial: endOfToday - 5 * DAY,
      dhFinal: endOfToday,
      dsTipoEvento: 'PROVA',
      dsSubtipoEvento: 'PROVA BIMESTRAL',
      dsTipoAlerta: 'DISPONÍVEL',
      ...calculo,
    },
    {
      dhInicial: endOfToday,
      dhFinal: endOfToday + 4 * DAY,
      dsTipoEvento: 'PROVA',
      dsSubtipoEvento: 'SOLICITAÇÃO DE PROVA SUBSTITUTIVA',
      dsTipoAlerta: 'DISPONÍVEL',
      ...calculo,
    },
    {
      dhInicial: endOfToday - 3 * DAY,
      dhFinal: endOfToday + 6 * DAY,
      dsTipoEvento: 'ATIVIDADE',
      dsSubtipoEvento: 'PRAXA 1',
      dsTipoAlerta: 'Entrega',
      ...banco,
    },
  ];
});

export default {
  getPlanoEstudoDisciplinasMatriculadas: ({of}) => of(compromissos),
} satisfies Answers<'MainApi'>;
