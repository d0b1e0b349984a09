/*
 * Reads the study calendar and the notices drawn from it. For one subject, the events of today,
 * those to come and those past each have a paged list and a count. The other requests take no
 * subject and cover several at once. Their types name the subject in each entry, which
 * `EventoCalendario` by itself does not.
 */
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

/**
 * Adds the subject and a colour to an event, as these notices come from a list that mixes
 * subjects.
 */
export interface NotificacaoPlanoEstudo extends EventoCalendario {
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  /** "info", "success", "warning" or "danger". */
  tpCor?: Texto;
}

export interface NotificacaoAtividade {
  nmDisciplina?: Texto;
  cdShortname?: Texto;
  /** When the next activity closes. */
  proximaAtividade?: DataHora | null;
}

/**
 * Doesn't extend `EventoCalendario`: the times are plain numbers here, the end is required, and
 * several fields have other names, such as `cdShortName` with a capital N.
 */
export interface CompromissoPlanoEstudo {
  /** Milliseconds since 1970, like `dhFinal`. */
  dhInicial?: number;
  dhFinal: number;
  dsTipoEvento: string;
  dsSubtipoEvento: string;
  dsTipoAlerta: string;
  nmDisciplina: string;
  cdShortName: string;
}

/**
 * The key of one page of a list. The counts need only its `shortname`.
 */
interface PaginaCalendario {
  shortname: string;
  pageSize: number;
  /** Counted from 0. */
  page: number;
}

type Disciplina = Pick<PaginaCalendario, 'shortname'>;

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);
/**
 * Already an address, which the requests below nest in their own `path` templates.
 */
const plano = path`${ensino}/plano-estudo`;

export const calendarioEndpoints = (api: ApiClient) => ({
  // The page size comes before the page in the address: 10 and then 1 asks for the second ten
  // events. Swapping them would still give a valid address, but another page.
  listarCalendarioHoje: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-today/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  listarCalendarioProximos: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-next/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  listarCalendarioEncerrados: ({shortname, pageSize, page}: PaginaCalendario) =>
    api.get(path`${plano}/list-before/${shortname}/${pageSize}/${page}`).then(asList<EventoCalendario>),
  // Goes with the list of the same name and tells how many pages to expect: 23 events at 10 a page
  // fill pages 0 to 2.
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
  // Asks the questionnaire service, so it starts from `ensino` and not from `plano`.
  getNotificacoesAtividades: (query?: object) =>
    api.get(path`${ensino}/questionario/afazer/notificacoes/`, query).then(asList<NotificacaoAtividade>),
});
