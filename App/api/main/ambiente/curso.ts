import {asList, asRecord, asValues} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {
  AcessoBiblioteca,
  AmbientacaoCurso,
  AtlasLaboratorio,
  ExperimentoLabVirtual,
  HistoricoCartavia,
  LivroEnviado,
  PeriodoCartavia,
} from './cursoTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

/**
 * Endpoints for what a course offers besides its subjects: orientation, libraries, virtual labs, and printed or
 * digital books.
 */
export const cursoEndpoints = (api: ApiClient) => ({
  buscaDadosCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get(path`${ambiente}/curso/cdcurso/${cdCurso}`).then(asList<{flCartavia?: boolean | null}>),
  findAmbientacaoByCdCurso: (cdCurso: string) =>
    api.get(path`${ambiente}/ambientacao/curso/${cdCurso}`).then(asRecord<AmbientacaoCurso>),
  getAcompanhamentoExtensao: () => api.get(path`${ambiente}/acompanhamento-extensao`),

  getMinhaBiblioteca: () =>
    api.get(path`${ambiente}/acesso-biblioteca-zbra/busca-acesso`).then(asRecord<AcessoBiblioteca>),
  /**
   * Asks whether the student takes a subject at present. Only such students may use the libraries. If so, the
   * answer's first element is "1".
   */
  getBibliotecaValidarUsuarioAtivo: () =>
    api.get(path`${ambiente}/aluno/disciplina/active`).then(asValues<string>),
  getLaboratoriosAtlas: () => api.get(path`${ambiente}/atlas`).then(asList<AtlasLaboratorio>),
  getLaboratoriosLabVirtual: () =>
    api.get(path`${ambiente}/lab-virtual-ead/usuario`).then(asList<ExperimentoLabVirtual>),

  /**
   * Gets the period in which students can currently choose between printed and digital study material. If the status
   * isn't 200, they can't choose now.
   */
  getPeriodoVigente: () =>
    api.get(path`${ambiente}/cartavia-periodo/periodo-vigente`).then(asRecord<PeriodoCartavia>),
  getProximoPeriodo: () =>
    api.get(path`${ambiente}/cartavia-periodo/proximo-periodo`).then(asRecord<PeriodoCartavia>),
  /**
   * `anoSemestre` is the year followed by the number of the course module. The four modules of a year have the
   * numbers 51 to 54, so "202651" is the first module of 2026.
   */
  getCartaviaAcompanhamento: (anoSemestre: string) =>
    api
      .get(path`${ambiente}/impressao-material/historico-solicitacoes?anoSemestre=${anoSemestre}`)
      .then(asList<HistoricoCartavia>),
  getAcompanhamentoLivroFisico: () =>
    api.get(path`${ambiente}/siga-despacho/aluno`).then(asList<LivroEnviado>),
});
