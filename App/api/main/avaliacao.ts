/*
 * Takes a student through a digital exam and fetches the psychometric reports of a course. An
 * attempt's id leads to its scheduling data and its items, and each item's id then leads to the
 * wording and the alternatives of one question. Answers are posted one by one between
 * `iniciarAvaliacaoDigital` and `postFinalizarAvaliacao`. The exam requests all pass `WAITED_FOR`,
 * which the two report requests do without.
 */
import {asList, asRecord, asReply, unlessRefused} from '@/core/http/bodies';
import {WAITED_FOR} from '@/core/http/deadline';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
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

/**
 * The body for both starting and finishing: the student's attempt, not the questionnaire it is
 * based on.
 */
interface Tentativa {
  idQuestionarioAluno: Codigo;
}

export const avaliacaoEndpoints = (api: ApiClient) => ({
  getInfoAgendamento: (idQuestionarioAluno: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario-aluno/info-agendamento/${idQuestionarioAluno}`,
        undefined,
        WAITED_FOR,
      )
      .then(asRecord<InfoAgendamentoAvaliacao>),
  /** An empty answer or `false` means that the attempt isn't the student's. */
  getValidaQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api.get(
      path`${avaliacao}/questionario-aluno/valida-questionario-aluno/${idQuestionarioAluno}`,
      undefined,
      WAITED_FOR,
    ),
  // Gives the `idQuestionarioAlunoItem` values that the next two requests need along with the
  // attempt's id.
  getInfoItemQuestionarioAluno: (idQuestionarioAluno: Codigo) =>
    api
      .get(path`${avaliacao}/questionario-aluno-item/info-item/${idQuestionarioAluno}`, undefined, WAITED_FOR)
      .then(asList<ItemQuestionarioAluno>),
  getEnunciadoQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario/info-questao/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
        undefined,
        WAITED_FOR,
      )
      .then(asRecord<{dsEnunciado?: string}>),
  // The alternatives come separately from the wording, so showing one question takes two requests
  // with the same pair of ids.
  getAlternativasQuestao: (idQuestionarioAluno: Codigo, idQuestionarioAlunoItem: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario/info-alternativa/questionario-aluno/${idQuestionarioAluno}/questionario-aluno-item/${idQuestionarioAlunoItem}`,
        undefined,
        WAITED_FOR,
      )
      .then(asList<AlternativaQuestaoAluno>),
  // Takes the questionnaire's id, as `getFormulas` does, and not the attempt's. Both ids are in
  // `InfoAgendamentoAvaliacao`, and mixing them up would ask about another record.
  getInfoMaterial: (idQuestionario: Codigo) =>
    api
      .get(path`${avaliacao}/questionario/info-material/${idQuestionario}`, undefined, WAITED_FOR)
      .then(asList<MaterialAutorizado>),
  getFormulas: (idQuestionario: Codigo) =>
    api
      .get(
        path`${avaliacao}/questionario-item-formula/busca-formulas/${idQuestionario}`,
        undefined,
        WAITED_FOR,
      )
      .then(asList<FormulaAvaliacao>),

  // The reply is handed on typed as a `Recusa`, so the caller has to look into it. Answering and
  // finishing go through `unlessRefused` instead.
  iniciarAvaliacaoDigital: (tentativa: Tentativa) =>
    api.post(path`${avaliacao}/questionario-aluno/iniciar`, tentativa, WAITED_FOR).then(asReply<Recusa>),
  postQuestionarioAlunoAvaliacao: (resposta: RespostaQuestaoAluno) =>
    api.post(path`${avaliacao}/questionario-aluno/responder/`, resposta, WAITED_FOR).then(unlessRefused),
  postFinalizarAvaliacao: (tentativa: Tentativa) =>
    api.post(path`${avaliacao}/questionario-aluno/finalizar/`, tentativa, WAITED_FOR).then(unlessRefused),

  // Both reports are looked up by course and share one shape, so the same code can show either.
  getPsicometrico: (cdCurso: string) =>
    api
      .get(path`${avaliacao}/avaliacao-psicometrica/buscar-estruturante/${cdCurso}`)
      .then(asRecord<AvaliacaoPsicometrica>),
  getProfissiograficas: (cdCurso: string) =>
    api
      .get(path`${avaliacao}/avaliacao-psicometrica/buscar-profissiografica/${cdCurso}`)
      .then(asRecord<AvaliacaoPsicometrica>),
});
