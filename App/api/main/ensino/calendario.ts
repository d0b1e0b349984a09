import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

/** A subject with activities to do; `proximaAtividade` tells when the next one closes. */
export interface NotificacaoAtividade {
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  proximaAtividade?: DataHora | null;
}

/** An event of today or next, of any enrolled subject. Times are milliseconds since 1970. */
export interface CompromissoPlanoEstudo {
  dhInicial?: number;
  dhFinal: number;
  dsTipoEvento: string;
  dsSubtipoEvento: string;
  dsTipoAlerta: string;
  nmDisciplina: string;
  cdShortName: string;
}

/** Pages are counted from 0. */
interface PaginaCalendario {
  shortname: string;
  pageSize: number;
  page: number;
}

type Disciplina = Pick<PaginaCalendario, 'shortname'>;

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);
const plano = path`${ensino}/plano-estudo`;

/** The study calendar, and what waits for the student in all subjects. */
export const calendarioEndpoints = (api: ApiClient) => ({
  listarCalendarioHoje: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get<EventoCalendario[]>(path`${plano}/list-today/${shortname}/${pageSize}/${page}`),
  listarCalendarioProximos: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get<EventoCalendario[]>(path`${plano}/list-next/${shortname}/${pageSize}/${page}`),
  listarCalendarioEncerrados: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get<EventoCalendario[]>(path`${plano}/list-before/${shortname}/${pageSize}/${page}`),
  countCalendarioHoje: ({shortname}: Disciplina) => api.get<number>(path`${plano}/count-today/${shortname}`),
  countCalendarioProximos: ({shortname}: Disciplina) =>
    api.get<number>(path`${plano}/count-next/${shortname}`),
  countCalendarioEncerrados: ({shortname}: Disciplina) =>
    api.get<number>(path`${plano}/count-before/${shortname}`),

  getPlanoEstudoDisciplinasMatriculadas: () =>
    api.get<CompromissoPlanoEstudo[]>(path`${plano}/list-today-next-eventos-disciplinas-matriculadas`),
  getNotificacoesEventos: (query?: object) =>
    api.get<NotificacaoPlanoEstudo[]>(path`${plano}/disciplinas-usuario/`, query),
  getNotificacoesAtividades: (query?: object) =>
    api.get<NotificacaoAtividade[]>(path`${ensino}/questionario/afazer/notificacoes/`, query),
});
