import {asList, asRecord, asReply} from '../../core/http/bodies';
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
    api
      .get(path`${avaliacao}/questionario-aluno/info-agendamento/${idQuestionarioAluno}`)
      .then(asRecord<InfoAgendamentoAvaliacao>),
  /** Answers only for the student's own attempt. */
  getValidaQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api
      .get(path`${avaliacao}/questionario-aluno/valida-questionario-aluno/${idQuestionarioAluno}`)
      .then(asRecord<Partial<Tentativa>>),
  getInfoItemQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api
      .get(path`${avaliacao}/questionario-aluno-item/info-item/${idQuestionarioAluno}`)
      .then(asList<ItemQuestionarioAluno>),
  getEnunciadoQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario/info-questao/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
      )
      .then(asRecord<{dsEnunciado?: string}>),
  getAlternativasQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario/info-alternativa/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
      )
      .then(asList<AlternativaQuestaoAluno>),
  getInfoMaterial: (idQuestionario: Codigo) =>
    api.get(path`${avaliacao}/questionario/info-material/${idQuestionario}`).then(asList<MaterialAutorizado>),
  getFormulas: (idQuestionario: Codigo) =>
    api
      .get(path`${avaliacao}/questionario-item-formula/busca-formulas/${idQuestionario}`)
      .then(asList<FormulaAvaliacao>),

  iniciarAvaliacaoDigital: (tentativa: Tentativa) =>
    api.post(path`${avaliacao}/questionario-aluno/iniciar`, tentativa).then(asReply<Recusa>),
  postQuestionarioAlunoAvaliacao: (resposta: RespostaQuestaoAluno) =>
    api.post(path`${avaliacao}/questionario-aluno/responder/`, resposta),
  postFinalizarAvaliacao: (tentativa: Tentativa) =>
    api.post(path`${avaliacao}/questionario-aluno/finalizar/`, tentativa),

  getPsicometrico: (cdCurso: string) =>
    api
      .get(path`${avaliacao}/avaliacao-psicometrica/buscar-estruturante/${cdCurso}`)
      .then(asRecord<AvaliacaoPsicometrica>),
  getProfissiograficas: (cdCurso: string) =>
    api
      .get(path`${avaliacao}/avaliacao-psicometrica/buscar-profissiografica/${cdCurso}`)
      .then(asRecord<AvaliacaoPsicometrica>),
});
