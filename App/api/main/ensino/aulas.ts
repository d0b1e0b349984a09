import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

type Semana = string | null;

/** A subject's classes and materials, and how far the student has come. */
export const aulasEndpoints = (api: ApiClient) => ({
  getAulasConceituais: ({cdShortName, semana}: {cdShortName: string; semana?: Semana}) =>
    api.get<GrupoAulasConceituais[]>(
      montarUrl(path`${ensino}/arquivo/aula-conceitual/${cdShortName}`, semana),
    ),
  getAulasLibras: (cdShortname: string) =>
    api.get<GrupoAulasConceituais[]>(path`${ensino}/arquivo/aula-libra/${cdShortname}`),
  getAulasEstudoCaso: (cdShortname: string) =>
    api.get<GrupoAulasConceituais[]>(path`${ensino}/arquivo/estudo-caso/${cdShortname}`),
  getAulasEstudoCasoLibras: (cdShortname: string) =>
    api.get<GrupoAulasConceituais[]>(path`${ensino}/arquivo/estudo-caso-libras/${cdShortname}`),
  getVideosExtras: (cdShortname: string) =>
    api.get<GrupoAulasConceituais[]>(path`${ensino}/arquivo/video-extra/${cdShortname}`),
  getAulasEPalestras: ({disciplina, semana}: {disciplina: string; semana?: Semana}) =>
    api.get<AulaSobDemanda[]>(montarUrl(path`${ensino}/aula/${disciplina}`, semana)),
  getAulasExtras: (cdShortname: string) =>
    api.get<AulaSobDemanda[]>(path`${ensino}/aula/extra/shortname/${cdShortname}/tipo/customizado`),

  postAulasConceituaisVisualizado: (body: {cdUsuario: string; idAvaDownloadArquivo: Codigo}) =>
    api.post(path`${ensino}/arquivo/aula-conceitual/visualizado`, body),
  postAulaSobDemandaVisualizado: (body: {cdUsuario: string; aula: Codigo}) =>
    api.post(path`${ensino}/aula/aula-demanda/visualizado`, body),
  buscarLogAulaOndeParou: (idAula: Codigo, cdTipo: string) =>
    api.get<Partial<LogTempoAula>>(path`${ensino}/aula/${idAula}/log/tempo/${cdTipo}`),
  gravarLogAulaOndeParou: (log: LogTempoAula, idAula: Codigo) =>
    api.post(path`${ensino}/aula/${idAula}/log/tempo`, log),
  /** Records a download. */
  logAulaSobDemanda: ({idAgenda, idAudioAgenda, idAudio, sender}: LogAulaSobDemanda) =>
    api.get(path`${ensino}/aula/log-aula-demanda/${idAgenda}/${idAudioAgenda}/${idAudio}?sender=${sender}`),

  getMaterialDeEstudo: ({cdShortname, semana}: {cdShortname: string; semana?: Semana}) =>
    api.get<ItemMaterialEstudo[]>(montarUrl(path`${ensino}/material-estudo/${cdShortname}`, semana)),
  getPlanoEnsino: (cdShortname: string) =>
    api.get<PlanoEnsinoArquivo[]>(path`${ensino}/plano-ensino/${cdShortname}`),
  getAcompanhamentoGeral: (cdShortname: string) =>
    api.get<AcompanhamentoGeral[]>(path`${ensino}/acompanhamento/acompanhamento-geral/${cdShortname}`),
  getAcompanhamentoEspecifico: (cdShortname: string) =>
    api.get<AcompanhamentoEspecifico[]>(
      path`${ensino}/acompanhamento/acompanhamento-especifico/${cdShortname}`,
    ),
});
