import {asList, asRecord, asValues} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import type {
  ArquivoCurso,
  ArquivoMaterialDisciplina,
  Disciplina,
  DisciplinaDetalhada,
  ItemDisciplina,
  ObservacaoAula,
  UsuarioDisciplina,
} from './disciplinasTypes';

const ambiente = raw(ApiPrefixes.ambienteBaseApi);

export const disciplinasEndpoints = (api: ApiClient) => ({
  listarDisciplinas: () => api.get(path`${ambiente}/aluno/disciplina`).then(asList<Disciplina>),
  listarDisciplinaNaoCurricular: (query?: object) =>
    api
      .get(path`${ambiente}/aluno/disciplina/listar-templates/curricular/false`, query)
      .then(asList<Disciplina>),
  getDisciplinasSubProvasOnline: () =>
    api.get(path`${ambiente}/disciplina-provas-online/find-all`).then(asList<ItemDisciplina>),
  getDisciplinasByShortname: (cdShortname: string) =>
    api.get(path`${ambiente}/disciplina/shortname/${cdShortname}`).then(asRecord<DisciplinaDetalhada>),
  logUsuarioDisciplina: (cdShortname: string) =>
    api.post(path`${ambiente}/usuario-log-acesso-disciplina/${cdShortname}`),

  getDocente: (cdShortname: string) =>
    api
      .get(path`${ambiente}/disciplina-matricula/usuarios/${cdShortname}/DOCENTE%20-%20PRESENCIAL`)
      .then(asList<UsuarioDisciplina>),
  getCoordenador: (cdShortname: string) =>
    api
      .get(path`${ambiente}/disciplina-matricula/usuarios/${cdShortname}/COORDENADOR%20-%20PRESENCIAL`)
      .then(asList<UsuarioDisciplina>),

  listarArquivosDoCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get(path`${ambiente}/arquivo/curso/${cdCurso}`).then(asList<ArquivoCurso>),
  listarMateriaisDaDisciplina: (cdShortname: string) =>
    api.get(path`${ambiente}/arquivo/disciplina/${cdShortname}`).then(asList<ArquivoMaterialDisciplina>),
  gravarAulaObservacaoUsuario: (idAula: Codigo, observacao: ObservacaoAula) =>
    api.post(path`${ambiente}/aula-usuario/${idAula}/observacao`, observacao),

  comboAno: () => api.get(path`${ambiente}/disciplina-matricula/combo-ano`).then(asValues<Codigo>),
  comboModulo: (query: {ano: Codigo}) =>
    api.get(path`${ambiente}/disciplina-matricula/combo-modulo`, query).then(asValues<Codigo>),
  comboDisciplina: (query: {ano: Codigo; semestre: Codigo; returnShortname: true}) =>
    api.get(path`${ambiente}/disciplina-matricula/combo-disciplina`, query).then(asList<Disciplina>),
  comboMediador: (query: {cdShortname: string; nmRegra: 'PARAM_PERFIL_FALE_MEDIADOR'}) =>
    api.get(path`${ambiente}/disciplina-matricula/combo-mediador`, query).then(asList<UsuarioDisciplina>),
});
