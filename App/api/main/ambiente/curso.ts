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

export const cursoEndpoints = (api: ApiClient) => ({
  buscaDadosCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get(path`${ambiente}/curso/cdcurso/${cdCurso}`).then(asList<{flCartavia?: boolean | null}>),
  findAmbientacaoByCdCurso: (cdCurso: string) =>
    api.get(path`${ambiente}/ambientacao/curso/${cdCurso}`).then(asRecord<AmbientacaoCurso>),
  getAcompanhamentoExtensao: () => api.get(path`${ambiente}/acompanhamento-extensao`),

  getMinhaBiblioteca: () =>
    api.get(path`${ambiente}/acesso-biblioteca-zbra/busca-acesso`).then(asRecord<AcessoBiblioteca>),
  /** The answer's first element is "1" if the student takes a subject at present. */
  getBibliotecaValidarUsuarioAtivo: () =>
    api.get(path`${ambiente}/aluno/disciplina/active`).then(asValues<string>),
  getLaboratoriosAtlas: () => api.get(path`${ambiente}/atlas`).then(asList<AtlasLaboratorio>),
  getLaboratoriosLabVirtual: () =>
    api.get(path`${ambiente}/lab-virtual-ead/usuario`).then(asList<ExperimentoLabVirtual>),

  getPeriodoVigente: () =>
    api.get(path`${ambiente}/cartavia-periodo/periodo-vigente`).then(asRecord<PeriodoCartavia>),
  getProximoPeriodo: () =>
    api.get(path`${ambiente}/cartavia-periodo/proximo-periodo`).then(asRecord<PeriodoCartavia>),
  /** `anoSemestre` is the year and the module, which is 51 to 54: "202651" is the first module of 2026. */
  getCartaviaAcompanhamento: (anoSemestre: string) =>
    api
      .get(path`${ambiente}/impressao-material/historico-solicitacoes?anoSemestre=${anoSemestre}`)
      .then(asList<HistoricoCartavia>),
  getAcompanhamentoLivroFisico: () =>
    api.get(path`${ambiente}/siga-despacho/aluno`).then(asList<LivroEnviado>),
});
