import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {TemplateLink} from '../../ava/servicosTypes';
import type {Codigo} from '../../types';
import type {
  AulaEstruturada,
  BimestreDisciplina,
  ChavePlanoEnsino,
  CoordenadorCurso,
  DocentePlanoEnsino,
  LinksTransmissao,
  LivroReferencia,
  PlanoEnsinoParteComum,
  PlanoEnsinoParteEspecifica,
} from './planoEnsinoTypes';

const lyceum = raw(ApiPrefixes.lyceumBaseApi);
const plano = path`${lyceum}/plano-ensino`;
const aula = path`${lyceum}/aula-estruturada`;

/** Teaching plans and structured classes of in-person subjects, and links of on-demand classes. */
export const planoEnsinoEndpoints = (api: ApiClient) => ({
  getPlanoEnsinoParteComum: ({cdCurso, cdDisciplina, ano}: ChavePlanoEnsino) =>
    api.get<PlanoEnsinoParteComum>(path`${plano}/comum/${cdCurso}/${cdDisciplina}/${ano}`),
  getPlanoEnsinoParteEspecifica: ({cdCurso, cdDisciplina, ano, semestre, cdTurma}: ChavePlanoEnsino) =>
    api.get<PlanoEnsinoParteEspecifica>(
      path`${plano}/especifico/${cdCurso}/${cdDisciplina}/${ano}/${semestre}/${cdTurma}`,
    ),
  getPlanoEnsinoHabilidades: ({cdCurso, cdDisciplina, ano}: ChavePlanoEnsino) =>
    api.get<string[]>(path`${plano}/habilidades/${cdCurso}/${cdDisciplina}/${ano}`),
  getPlanoEnsinoBibliografiaComum: ({ano, cdCurso, cdDisciplina}: ChavePlanoEnsino) =>
    api.get<string[]>(path`${plano}/bibliografiaComum/${ano}/${cdCurso}/${cdDisciplina}`),
  getPlanoEnsinoBibliografiaEspecifico: ({ano, cdCurso, cdDisciplina, semestre, cdTurma}: ChavePlanoEnsino) =>
    api.get<string[]>(
      path`${plano}/bibliografiaEspecifico/${ano}/${cdCurso}/${cdDisciplina}/${semestre}/${cdTurma}`,
    ),
  getPlanoEnsinoCoordenacaoCurso: ({cdCurso}: ChavePlanoEnsino) =>
    api.get<CoordenadorCurso[]>(path`${plano}/coordenacaoByCursoAndTipo/${cdCurso}/COORDENADOR`),
  getPlanoEnsinoDiretorCurso: ({cdCurso}: ChavePlanoEnsino) =>
    api.get<Pick<DocentePlanoEnsino, 'nome'>>(path`${plano}/diretorCurso/${cdCurso}`),
  getPlanoEnsinoProfessorAtivo: ({cdTurma, cdDisciplina, ano, semestre}: ChavePlanoEnsino) =>
    api.get<DocentePlanoEnsino>(path`${plano}/professorAtivo/${cdTurma}/${cdDisciplina}/${ano}/${semestre}`),

  getCountAulasEstruturadas: ({cdShortname, numeroBimestre}: Omit<BimestreDisciplina, 'pagina'>) =>
    api.get<number>(path`${aula}/count/${cdShortname}/${numeroBimestre}`),
  /** Empty past the last page. */
  getListAulasEstruturadas: ({cdShortname, numeroBimestre, pagina}: BimestreDisciplina) =>
    api.get<AulaEstruturada[]>(path`${aula}/list/${cdShortname}/${numeroBimestre}?pagina=${pagina}`),
  getOrientacaoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get<string[]>(path`${aula}/orientacao/${idPeConteudo}`),
  getMaterialEstudoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get<{nomeMaterial?: string}[]>(path`${aula}/arquivos/${idPeConteudo}`),
  getHabilidadesCompetenciasAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get<{habilidade?: string}[]>(path`${aula}/habilidades-competencias/${idPeConteudo}`),
  getLivrosReferenciasEstudoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get<LivroReferencia[]>(path`${aula}/livros-referencias/${idPeConteudo}`),

  /** The links are in the first element. */
  getTransmissao: (idAula: Codigo) =>
    api.get<LinksTransmissao[]>(path`${lyceum}/disciplina/links/ao-vivo/${idAula}`),
  /** The player always asks for the kind 2. */
  getTemplateLinksAulasSobDemanda: (tipo: number, idAula: Codigo) =>
    api.get<TemplateLink[]>(path`${lyceum}/disciplina/links/sob-demanda/${tipo}/${idAula}`),
});
