import {asList, asNumber} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {DataHora, Texto} from '../../types';

export interface EventoCalendario {
  dsPlanoDeEstudoTipoEvento?: Texto;
  dsPlanoDeEstudoSubTipoEvento?: Texto;
  dsPlanoDeEstudoTipoAlerta?: Texto;
  dhInicial?: DataHora | null;
  dhFinal?: DataHora | null;
}

export interface NotificacaoPlanoEstudo extends EventoCalendario {
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  /** "info", "success", "warning" or "danger". */
  tpCor?: Texto;
}

/**
 * A subject in which the student still has something to do. `proximaAtividade` tells when the next activity closes.
 */
export interface NotificacaoAtividade {
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  proximaAtividade?: DataHora | null;
}

/**
 * An event of today or of the coming days, in any subject in which the student is enrolled. Times are in milliseconds
 * since 1970.
 */
export interface CompromissoPlanoEstudo {
  dhInicial?: number;
  dhFinal: number;
  dsTipoEvento: string;
  dsSubtipoEvento: string;
  dsTipoAlerta: string;
  nmDisciplina: string;
  cdShortName: string;
}

/** Which page of a subject's calendar is requested. Pages are counted from 0. */
interface PaginaCalendario {
  shortname: string;
  pageSize: number;
  page: number;
}

type Disciplina = Pick<PaginaCalendario, 'shortname'>;

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);
const plano = path`${ensino}/plano-estudo`;

/** Endpoints for the study calendar, and for the events and unfinished activities of all the student's subjects. */
export const calendarioEndpoints = (api: ApiClient) => ({
  listarCalendarioHoje: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-today/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  listarCalendarioProximos: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-next/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  listarCalendarioEncerrados: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-before/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  countCalendarioHoje: ({shortname}: Disciplina) =>
    api.get(path`${plano}/count-today/${shortname}`).then(asNumber),
  countCalendarioProximos: ({shortname}: Disciplina) =>
    api.get(path`${plano}/count-next/${shortname}`).then(asNumber),
  countCalendarioEncerrados: ({shortname}: Disciplina) =>
    api.get(path`${plano}/count-before/${shortname}`).then(asNumber),

  getPlanoEstudoDisciplinasMatriculadas: () =>
    api
      .get(path`${plano}/list-today-next-eventos-disciplinas-matriculadas`)
      .then(asList<CompromissoPlanoEstudo>),
  getNotificacoesEventos: (query?: object) =>
    api.get(path`${plano}/disciplinas-usuario/`, query).then(asList<NotificacaoPlanoEstudo>),
  getNotificacoesAtividades: (query?: object) =>
    api.get(path`${ensino}/questionario/afazer/notificacoes/`, query).then(asList<NotificacaoAtividade>),
});
