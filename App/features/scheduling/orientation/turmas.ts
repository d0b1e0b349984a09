/*
 * Turns the classes of the server into texts for the menu and the booking cards, and builds the
 * body of a new booking. Parts that are missing or unreadable drop out of the texts together with
 * their dash.
 */
import type {NovaPortalTurmaInscricao, PortalTurma} from '@/api/main/lyceum/ambientacaoPresencial';
import type {DataHora} from '@/api/types';
import {dateUtil} from '@/core/dates/dateUtil';

/** The server sends either a date with a time or only a time. */
const hora = (valor: DataHora | null | undefined): string =>
  /^\d\d:\d\d/.exec(String(valor ?? ''))?.[0] ?? dateUtil().hhmm(valor);

/**
 * `filter(Boolean)` drops null, undefined and empty texts: without a start, '' and '10:00' give
 * '10:00' and not ' - 10:00'.
 */
const juntar = (...pedacos: (string | null | undefined)[]) => pedacos.filter(Boolean).join(' - ');

export const diaDaTurma = ({dtAgendamento}: Partial<PortalTurma>): string => dateUtil().ddmmyy(dtAgendamento);

export const horasDaTurma = ({hrAgendamento, hrAgendamentoFim}: Partial<PortalTurma>): string =>
  juntar(hora(hrAgendamento), hora(hrAgendamentoFim));

/**
 * The name decides: a class without one gets the prompt to select, even if it has a date.
 */
export const rotuloDaTurma = (turma: PortalTurma): string =>
  turma.nmTurma ? juntar(diaDaTurma(turma), hora(turma.hrAgendamento), turma.nmTurma) : 'Selecione...';

export const novaInscricao = (aluno: string, idPortalTurma: PortalTurma): NovaPortalTurmaInscricao => ({
  cdAluno: {aluno},
  cdCandidato: null,
  cdConcurso: null,
  flConfirmacao: false,
  flFrequencia: false,
  idUsuario: null,
  idPortalTurma,
});
