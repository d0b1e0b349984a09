import {asRecord} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../types';
import type {
  NovaRespostaTrilha,
  TrilhaProficienciaCurso,
  TrilhaProficienciaCursoPrazoAluno,
  TrilhaProficienciaLog,
  TrilhaProficienciaRespostaAluno,
} from './trilhaProficienciaTypes';

const trilha = raw(ApiPrefixes.trilhaProficienciaApi);

/** The server calls a track `curso` and identifies it by the code of its subject. */
export const trilhaProficienciaEndpoints = (api: ApiClient) => ({
  getDadosTrilhaProficiencia: (cdDisciplina: Codigo) =>
    api
      .get(path`${trilha}/aluno/trilha-proficiencia-curso/${cdDisciplina}`)
      .then(asRecord<TrilhaProficienciaCurso>),
  getDadosPrazoTrilhaProficiencia: (cdDisciplina: Codigo) =>
    api
      .get(path`${trilha}/aluno/trilha-proficiencia-curso-prazo-aluno/curso/${cdDisciplina}`)
      .then(asRecord<TrilhaProficienciaCursoPrazoAluno>),
  getDadosAprovacaoTrilhaProficiencia: (cdDisciplina: Codigo) =>
    api
      .get(path`${trilha}/aluno/trilha-proficiencia-curso-prazo-aluno-aprovacao/curso/${cdDisciplina}`)
      .then(asRecord<{flAprovado?: boolean | null}>),
  /** Starts the student's time for the track. The server sets the deadline. */
  postDadosPrazoTrilhaProficiencia: (body: {idTrilhaCurso: {id: Codigo}}) =>
    api.post(path`${trilha}/trilha-proficiencia-curso-prazo-aluno/`, body),
  postLogTrilhaProficiencia: (log: TrilhaProficienciaLog) =>
    api.post(path`${trilha}/trilha-proficiencia-log`, log),

  getRespostaAlunoTrilhaProficiencia: (
    cdDisciplina: Codigo,
    idPrazo: Codigo,
    idQuestao: Codigo,
    idSubtopico: Codigo,
  ) =>
    api
      .get(
        path`${trilha}/aluno/trilha-proficiencia-resposta-aluno/curso/${cdDisciplina}/prazo/${idPrazo}/questao/${idQuestao}/subtopico/${idSubtopico}`,
      )
      .then(asRecord<TrilhaProficienciaRespostaAluno>),
  postRespostaAlunoTrilhaProficiencia: (resposta: NovaRespostaTrilha) =>
    api
      .post(path`${trilha}/aluno/trilha-proficiencia-resposta-aluno`, resposta)
      .then(asRecord<TrilhaProficienciaRespostaAluno>),
});
