import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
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

/** The student's subjects with their people and files, and the selects of a new conversation with a mediator. */
export const disciplinasEndpoints = (api: ApiClient) => ({
  listarDisciplinas: () => api.get<Disciplina[]>(path`${ambiente}/aluno/disciplina`),
  listarDisciplinaNaoCurricular: (query?: object) =>
    api.get<Disciplina[]>(path`${ambiente}/aluno/disciplina/listar-templates/curricular/false`, query),
  getDisciplinasSubProvasOnline: () =>
    api.get<ItemDisciplina[]>(path`${ambiente}/disciplina-provas-online/find-all`),
  getDisciplinasByShortname: (cdShortname: string) =>
    api.get<DisciplinaDetalhada>(path`${ambiente}/disciplina/shortname/${cdShortname}`),
  /** Records that the student opened the subject. */
  logUsuarioDisciplina: (cdShortname: string) =>
    api.post(path`${ambiente}/usuario-log-acesso-disciplina/${cdShortname}`),

  /** Teachers and coordinators of an in-person subject. */
  getDocente: (cdShortname: string) =>
    api.get<UsuarioDisciplina[]>(
      path`${ambiente}/disciplina-matricula/usuarios/${cdShortname}/DOCENTE%20-%20PRESENCIAL`,
    ),
  getCoordenador: (cdShortname: string) =>
    api.get<UsuarioDisciplina[]>(
      path`${ambiente}/disciplina-matricula/usuarios/${cdShortname}/COORDENADOR%20-%20PRESENCIAL`,
    ),

  listarArquivosDoCurso: ({cdCurso}: {cdCurso: string}) =>
    api.get<ArquivoCurso[]>(path`${ambiente}/arquivo/curso/${cdCurso}`),
  listarMateriaisDaDisciplina: (cdShortname: string) =>
    api.get<ArquivoMaterialDisciplina[]>(path`${ambiente}/arquivo/disciplina/${cdShortname}`),
  gravarAulaObservacaoUsuario: (idAula: Codigo, observacao: ObservacaoAula) =>
    api.post(path`${ambiente}/aula-usuario/${idAula}/observacao`, observacao),

  comboAno: () => api.get<Codigo[]>(path`${ambiente}/disciplina-matricula/combo-ano`),
  comboModulo: (query: {ano: Codigo}) =>
    api.get<Codigo[]>(path`${ambiente}/disciplina-matricula/combo-modulo`, query),
  comboDisciplina: (query: {ano: Codigo; semestre: Codigo; returnShortname: true}) =>
    api.get<Disciplina[]>(path`${ambiente}/disciplina-matricula/combo-disciplina`, query),
  comboMediador: (query: {cdShortname: string; nmRegra: 'PARAM_PERFIL_FALE_MEDIADOR'}) =>
    api.get<UsuarioDisciplina[]>(path`${ambiente}/disciplina-matricula/combo-mediador`, query),
});
