/*
 * Serves two lists of reminders, events and upcoming activities, both straight from state. Their
 * times are offsets from the student's `world` clock, taken when the state is built and not on
 * each call. A reminder therefore keeps its instant while the clock moves on, and can pass from
 * future to past.
 */
import type {NotificacaoAtividade, NotificacaoPlanoEstudo} from '../../../App/api/main/ensino/calendario.ts';
import type {Answers} from '../../call.ts';
import {state} from '../../state.ts';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

export const notificacoes = state<NotificacaoPlanoEstudo[]>('notificacoes', ({world}) => {
  // Read once, so that all entries count from the same instant and those with equal offsets start
  // and end at exactly the same time.
  const now = world.now();
  // Name and code are spread into each entry from one place. The code matches a subject in the
  // student's list.
  const calculo = {nmDisciplina: 'CÁLCULO I', cdShortname: 'CALC1_51_2026'};
  const banco = {nmDisciplina: 'BANCO DE DADOS', cdShortname: 'BDADO_51_2026'};
  // Each entry has its own `tpCor`. Two are already running, from one day ago to four days ahead
  // and from three days ago to six ahead; the other two are single moments, two hours and one hour
  // ahead.
  return [
    {
      ...banco,
      dsPlanoDeEstudoTipoEvento: 'Aula',
      dsPlanoDeEstudoSubTipoEvento: 'AULA CONCEITUAL 3',
      dsPlanoDeEstudoTipoAlerta: 'Ao vivo',
      tpCor: 'info',
      dhInicial: now + 2 * HOUR,
      dhFinal: now + 2 * HOUR,
    },
    {
      ...calculo,
      dsPlanoDeEstudoTipoEvento: 'Prova',
      dsPlanoDeEstudoSubTipoEvento: 'SOLICITAÇÃO DE PROVA SUBSTITUTIVA',
      dsPlanoDeEstudoTipoAlerta: 'Prova',
      tpCor: 'success',
      dhInicial: now - DAY,
      dhFinal: now + 4 * DAY,
    },
    {
      ...banco,
      dsPlanoDeEstudoTipoEvento: 'Atividade',
      dsPlanoDeEstudoSubTipoEvento: 'PRAXA 1',
      dsPlanoDeEstudoTipoAlerta: 'Entrega',
      tpCor: 'warning',
      dhInicial: now - 3 * DAY,
      dhFinal: now + 6 * DAY,
    },
    {
      ...calculo,
      dsPlanoDeEstudoTipoEvento: 'Prova',
      dsPlanoDeEstudoSubTipoEvento: 'PROVA BIMESTRAL',
      dsPlanoDeEstudoTipoAlerta: 'Último dia',
      tpCor: 'danger',
      dhInicial: now + HOUR,
      dhFinal: now + HOUR,
    },
  ];
});

/**
 * Holds one instant per subject, 3 and 9 days ahead, instead of a start and an end.
 */
export const atividadesAFazer = state<NotificacaoAtividade[]>('atividadesAFazer', ({world}) => [
  {nmDisciplina: 'CÁLCULO I', cdShortname: 'CALC1_51_2026', proximaAtividade: world.now() + 3 * DAY},
  {nmDisciplina: 'BANCO DE DADOS', cdShortname: 'BDADO_51_2026', proximaAtividade: world.now() + 9 * DAY},
]);

export default {
  getNotificacoesEventos: ({of}) => of(notificacoes),
  getNotificacoesAtividades: ({of}) => of(atividadesAFazer),
} satisfies Answers<'MainApi'>;
