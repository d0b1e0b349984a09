import {path, raw} from '../../core/http/path';
import type {ApiClient} from '../../core/http/types';
import {ApiPrefixes} from '../../core/settings/ApiPrefixes';
import type {Codigo, Recusa} from '../types';
import type {
  AlternativaQuestaoAluno,
  AvaliacaoPsicometrica,
  FormulaAvaliacao,
  InfoAgendamentoAvaliacao,
  ItemQuestionarioAluno,
  MaterialAutorizado,
  RespostaQuestaoAluno,
} from './avaliacaoTypes';

const avaliacao = raw(ApiPrefixes.avaliacaoBaseApi);

interface Tentativa {
  idQuestionarioAluno: Codigo;
}

/** The timed online exam, where `idQuestionarioAluno` is the student's attempt, and the psychometric profile. */
export const avaliacaoEndpoints = (api: ApiClient) => ({
  getInfoAgendamento: (idQuestionarioAluno: Codigo) =>
    api.get<InfoAgendamentoAvaliacao>(
      path`${avaliacao}/questionario-aluno/info-agendamento/${idQuestionarioAluno}`,
    ),
  /** Answers only for the student's own attempt. */
  getValidaQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api.get<Partial<Tentativa>>(
      path`${avaliacao}/questionario-aluno/valida-questionario-aluno/${idQuestionarioAluno}`,
    ),
  getInfoItemQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api.get<ItemQuestionarioAluno[]>(
      path`${avaliacao}/questionario-aluno-item/info-item/${idQuestionarioAluno}`,
    ),
  getEnunciadoQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api.get<{dsEnunciado?: string}>(
      path`${avaliacao}/questionario/info-questao/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
    ),
  getAlternativasQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api.get<AlternativaQuestaoAluno[]>(
      path`${avaliacao}/questionario/info-alternativa/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
    ),
  getInfoMaterial: (idQuestionario: Codigo) =>
    api.get<MaterialAutorizado[]>(path`${avaliacao}/questionario/info-material/${idQuestionario}`),
  getFormulas: (idQuestionario: Codigo) =>
    api.get<FormulaAvaliacao[]>(
      path`${avaliacao}/questionario-item-formula/busca-formulas/${idQuestionario}`,
    ),

  iniciarAvaliacaoDigital: (tentativa: Tentativa) =>
    api.post<Recusa>(path`${avaliacao}/questionario-aluno/iniciar`, tentativa),
  postQuestionarioAlunoAvaliacao: (resposta: RespostaQuestaoAluno) =>
    api.post(path`${avaliacao}/questionario-aluno/responder/`, resposta),
  postFinalizarAvaliacao: (tentativa: Tentativa) =>
    api.post(path`${avaliacao}/questionario-aluno/finalizar/`, tentativa),

  getPsicometrico: (cdCurso: string) =>
    api.get<AvaliacaoPsicometrica>(path`${avaliacao}/avaliacao-psicometrica/buscar-estruturante/${cdCurso}`),
  getProfissiograficas: (cdCurso: string) =>
    api.get<AvaliacaoPsicometrica>(
      path`${avaliacao}/avaliacao-psicometrica/buscar-profissiografica/${cdCurso}`,
    ),
});
