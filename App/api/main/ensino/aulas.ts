/*
 * Fetches a subject's classes, study material, teaching plans and progress, and records what the
 * student has watched. The subject's short name selects the content, and `montarUrl` narrows three
 * of the lists to a week. Conceptual classes arrive in groups, classes on demand as a flat list,
 * and each kind has its own request for marking a class as watched. The playback position is read
 * and saved under the class's id.
 */
import {asList, asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  AcompanhamentoEspecifico,
  AcompanhamentoGeral,
  AulaSobDemanda,
  GrupoAulasConceituais,
  ItemMaterialEstudo,
  LogAulaSobDemanda,
  LogTempoAula,
  PlanoEnsinoArquivo,
} from './aulasTypes';
import {montarUrl} from './montarUrl';

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);

/**
 * Null, like a missing or empty week, asks for the whole subject.
 */
type Semana = string | null;

export const aulasEndpoints = (api: ApiClient) => ({
  // With the week "SEM3" the address ends in the short name and "/SEM3". With no week, or with
  // "SEM3/", it ends in the short name alone.
  getAulasConceituais: ({cdShortName, semana}: {cdShortName: string; semana?: Semana}) =>
    api
      .get(montarUrl(path`${ensino}/arquivo/aula-conceitual/${cdShortName}`, semana))
      .then(asList<GrupoAulasConceituais>),
  getAulasLibras: (cdShortname: string) =>
    api.get(path`${ensino}/arquivo/aula-libra/${cdShortname}`).then(asList<GrupoAulasConceituais>),
  getAulasEstudoCaso: (cdShortname: string) =>
    api.get(path`${ensino}/arquivo/estudo-caso/${cdShortname}`).then(asList<GrupoAulasConceituais>),
  getAulasEstudoCasoLibras: (cdShortname: string) =>
    api.get(path`${ensino}/arquivo/estudo-caso-libras/${cdShortname}`).then(asList<GrupoAulasConceituais>),
  getVideosExtras: (cdShortname: string) =>
    api.get(path`${ensino}/arquivo/video-extra/${cdShortname}`).then(asList<GrupoAulasConceituais>),
  // `disciplina` takes the place that the short name has in the other requests, and the week is
  // added in the same way.
  getAulasEPalestras: ({disciplina, semana}: {disciplina: string; semana?: Semana}) =>
    api.get(montarUrl(path`${ensino}/aula/${disciplina}`, semana)).then(asList<AulaSobDemanda>),
  getAulasExtras: (cdShortname: string) =>
    api
      .get(path`${ensino}/aula/extra/shortname/${cdShortname}/tipo/customizado`)
      .then(asList<AulaSobDemanda>),

  postAulasConceituaisVisualizado: (body: {cdUsuario: string; idAvaDownloadArquivo: Codigo}) =>
    api.post(path`${ensino}/arquivo/aula-conceitual/visualizado`, body),
  // `AulaSobDemanda` holds the class's id in `aula`, while its `id` stands only for the entry in
  // the list.
  postAulaSobDemandaVisualizado: (body: {cdUsuario: string; aula: Codigo}) =>
    api.post(path`${ensino}/aula/aula-demanda/visualizado`, body),
  // `Partial` because either time may be missing from the answer, so a caller has to check both
  // before resuming playback.
  buscarLogAulaOndeParou: (idAula: Codigo, cdTipo: string) =>
    api.get(path`${ensino}/aula/${idAula}/log/tempo/${cdTipo}`).then(asRecord<Partial<LogTempoAula>>),
  // The kind of class goes in the body as `cdTipoAula`, whereas reading the position puts it in
  // the address. Both have to name the same kind for the saved position to be found again.
  gravarLogAulaOndeParou: (log: LogTempoAula, idAula: Codigo) =>
    api.post(path`${ensino}/aula/${idAula}/log/tempo`, log),
  // A GET that is made for its effect on the server: the reply is not converted. The three ids are
  // part of the path, and their order matters, while `sender` is a query parameter.
  logAulaSobDemanda: ({idAgenda, idAudioAgenda, idAudio, sender}: LogAulaSobDemanda) =>
    api.get(path`${ensino}/aula/log-aula-demanda/${idAgenda}/${idAudioAgenda}/${idAudio}?sender=${sender}`),

  getMaterialDeEstudo: ({cdShortname, semana}: {cdShortname: string; semana?: Semana}) =>
    api
      .get(montarUrl(path`${ensino}/material-estudo/${cdShortname}`, semana))
      .then(asList<ItemMaterialEstudo>),
  getPlanoEnsino: (cdShortname: string) =>
    api.get(path`${ensino}/plano-ensino/${cdShortname}`).then(asList<PlanoEnsinoArquivo>),
  getAcompanhamentoGeral: (cdShortname: string) =>
    api
      .get(path`${ensino}/acompanhamento/acompanhamento-geral/${cdShortname}`)
      .then(asList<AcompanhamentoGeral>),
  getAcompanhamentoEspecifico: (cdShortname: string) =>
    api
      .get(path`${ensino}/acompanhamento/acompanhamento-especifico/${cdShortname}`)
      .then(asList<AcompanhamentoEspecifico>),
});
