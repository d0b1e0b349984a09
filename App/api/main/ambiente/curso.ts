import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

/** What a course offers besides its subjects: orientation, libraries, virtual labs, printed or digital books. */
export const cursoEndpoints = (api: ApiClient) => ({
  buscaDadosCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get<{flCartavia?: boolean | null}[]>(path`${ambiente}/curso/cdcurso/${cdCurso}`),
  findAmbientacaoByCdCurso: (cdCurso: string) =>
    api.get<AmbientacaoCurso | null>(path`${ambiente}/ambientacao/curso/${cdCurso}`),
  getAcompanhamentoExtensao: () => api.get(path`${ambiente}/acompanhamento-extensao`),

  getMinhaBiblioteca: () => api.get<AcessoBiblioteca>(path`${ambiente}/acesso-biblioteca-zbra/busca-acesso`),
  /** The first element is "1" for an active student. */
  getBibliotecaValidarUsuarioAtivo: () => api.get<string[]>(path`${ambiente}/aluno/disciplina/active`),
  getLaboratoriosAtlas: () => api.get<AtlasLaboratorio[]>(path`${ambiente}/atlas`),
  getLaboratoriosLabVirtual: () =>
    api.get<ExperimentoLabVirtual[]>(path`${ambiente}/lab-virtual-ead/usuario`),

  /** There is a current period only with status 200. */
  getPeriodoVigente: () => api.get<PeriodoCartavia>(path`${ambiente}/cartavia-periodo/periodo-vigente`),
  getProximoPeriodo: () => api.get<PeriodoCartavia>(path`${ambiente}/cartavia-periodo/proximo-periodo`),
  /** `anoSemestre`: the year and the semester code as one text. */
  getCartaviaAcompanhamento: (anoSemestre: string) =>
    api.get<HistoricoCartavia[]>(
      path`${ambiente}/impressao-material/historico-solicitacoes?anoSemestre=${anoSemestre}`,
    ),
  getAcompanhamentoLivroFisico: () => api.get<LivroEnviado[]>(path`${ambiente}/siga-despacho/aluno`),
});
