import {asList, asNumber, asRecord, asValues} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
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

export const planoEnsinoEndpoints = (api: ApiClient) => ({
  getPlanoEnsinoParteComum: ({cdCurso, cdDisciplina, ano}: ChavePlanoEnsino) =>
    api.get(path`${plano}/comum/${cdCurso}/${cdDisciplina}/${ano}`).then(asRecord<PlanoEnsinoParteComum>),
  getPlanoEnsinoParteEspecifica: ({cdCurso, cdDisciplina, ano, semestre, cdTurma}: ChavePlanoEnsino) =>
    api
      .get(path`${plano}/especifico/${cdCurso}/${cdDisciplina}/${ano}/${semestre}/${cdTurma}`)
      .then(asRecord<PlanoEnsinoParteEspecifica>),
  getPlanoEnsinoHabilidades: ({cdCurso, cdDisciplina, ano}: ChavePlanoEnsino) =>
    api.get(path`${plano}/habilidades/${cdCurso}/${cdDisciplina}/${ano}`).then(asValues<string>),
  getPlanoEnsinoBibliografiaComum: ({ano, cdCurso, cdDisciplina}: ChavePlanoEnsino) =>
    api.get(path`${plano}/bibliografiaComum/${ano}/${cdCurso}/${cdDisciplina}`).then(asValues<string>),
  getPlanoEnsinoBibliografiaEspecifico: ({ano, cdCurso, cdDisciplina, semestre, cdTurma}: ChavePlanoEnsino) =>
    api
      .get(path`${plano}/bibliografiaEspecifico/${ano}/${cdCurso}/${cdDisciplina}/${semestre}/${cdTurma}`)
      .then(asValues<string>),
  getPlanoEnsinoCoordenacaoCurso: ({cdCurso}: ChavePlanoEnsino) =>
    api.get(path`${plano}/coordenacaoByCursoAndTipo/${cdCurso}/COORDENADOR`).then(asList<CoordenadorCurso>),
  getPlanoEnsinoDiretorCurso: ({cdCurso}: ChavePlanoEnsino) =>
    api.get(path`${plano}/diretorCurso/${cdCurso}`).then(asRecord<Pick<DocentePlanoEnsino, 'nome'>>),
  getPlanoEnsinoProfessorAtivo: ({cdTurma, cdDisciplina, ano, semestre}: ChavePlanoEnsino) =>
    api
      .get(path`${plano}/professorAtivo/${cdTurma}/${cdDisciplina}/${ano}/${semestre}`)
      .then(asRecord<DocentePlanoEnsino>),

  getCountAulasEstruturadas: ({cdShortname, numeroBimestre}: Omit<BimestreDisciplina, 'pagina'>) =>
    api.get(path`${aula}/count/${cdShortname}/${numeroBimestre}`).then(asNumber),
  /** After the last page the list is empty. */
  getListAulasEstruturadas: ({cdShortname, numeroBimestre, pagina}: BimestreDisciplina) =>
    api
      .get(path`${aula}/list/${cdShortname}/${numeroBimestre}?pagina=${pagina}`)
      .then(asList<AulaEstruturada>),
  getOrientacaoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get(path`${aula}/orientacao/${idPeConteudo}`).then(asValues<string>),
  getMaterialEstudoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get(path`${aula}/arquivos/${idPeConteudo}`).then(asList<{nomeMaterial?: string}>),
  getHabilidadesCompetenciasAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get(path`${aula}/habilidades-competencias/${idPeConteudo}`).then(asList<{habilidade?: string}>),
  getLivrosReferenciasEstudoAulaEstruturada: (idPeConteudo: Codigo) =>
    api.get(path`${aula}/livros-referencias/${idPeConteudo}`).then(asList<LivroReferencia>),

  getTransmissao: (idAula: Codigo) =>
    api.get(path`${lyceum}/disciplina/links/ao-vivo/${idAula}`).then(asList<LinksTransmissao>),
  getTemplateLinksAulasSobDemanda: (tipo: number, idAula: Codigo) =>
    api.get(path`${lyceum}/disciplina/links/sob-demanda/${tipo}/${idAula}`).then(asList<TemplateLink>),
});
