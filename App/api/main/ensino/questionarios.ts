/*
 * Lists a subject's questionnaires, loads their questions, and handles answers, completion and
 * further attempts. A questionnaire's id from the lists leads to everything else. Requests that
 * change an attempt mostly pass through `unlessRefused`, so that a refusal isn't taken for a
 * normal result. One check asks the service behind `lyceum`, and the rest go to `ensino`.
 */
import {asList, asNumber, asRecord, unlessRefused} from '@/core/http/bodies';
import {path, raw} from '@/core/http/path';
import type {ApiClient} from '@/core/http/types';
import {ApiPrefixes} from '@/core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import {montarUrl} from './montarUrl';
import type {NovaRespostaQuestao, Questao, Questionario, StatusQuestionario} from './questionariosTypes';

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);
const lyceum = raw(ApiPrefixes.lyceumBaseApi);

interface Chave {
  idQuestionario: Codigo;
}

export const questionariosEndpoints = (api: ApiClient) => ({
  // With a week such as "SEM3" only that part of the subject is asked for, and without one the
  // whole subject.
  listarQuestionarios: ({cdShortname, semana}: {cdShortname: string; semana?: string | null}) =>
    api
      .get(montarUrl(path`${ensino}/questionario/disciplina/${cdShortname}`, semana))
      .then(asList<Questionario>),
  // "PRAXA" stands where `listarQuestionarios` puts the week, so the answer has the same shape.
  getPraxaAlunoHibrido: (cdShortname: string) =>
    api.get(path`${ensino}/questionario/disciplina/${cdShortname}/PRAXA`).then(asList<Questionario>),
  // A POST that only reads, because the list of ids travels in the body. Each status carries its
  // `idQuestionario`, so match by that and not by position.
  listarStatusQuestionarios: (questionarios: Chave[]) =>
    api.post(path`${ensino}/questionario/status/`, questionarios).then(asList<StatusQuestionario>),

  getQuestionario: ({idQuestionario}: Chave) =>
    api.get(path`${ensino}/questionario/${idQuestionario}`).then(asRecord<Questionario>),
  // Sent without a body. The refusal check has to come before `asRecord`, or a refusal would be
  // typed as a finished questionnaire.
  finalizarQuestionario: ({idQuestionario}: Chave) =>
    api
      .post(path`${ensino}/questionario/finaliza/${idQuestionario}`)
      .then(unlessRefused)
      .then(asRecord<Questionario>),
  /** The first attempt isn't counted. */
  getQtdNovaTentativa: ({idQuestionario}: Chave) =>
    api.get(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`).then(asNumber),
  // Uses the same address as the count above. Only the method differs: GET asks how many attempts
  // there were, POST begins another.
  postNovaTentativa: ({idQuestionario}: Chave) =>
    api.post(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`).then(unlessRefused),
  /** Gives true if the grade is published only after the student's internship documents are accepted. */
  getFlagExibirMensagemCondicionadaQuestionario: (idQuestionario: Codigo) =>
    api.get(path`${lyceum}/aluno-disciplina/verificar-exibe-mensagem-condicionada/${idQuestionario}`),

  listarQuestoes: ({cdShortname, idQuestionario}: Chave & {cdShortname: string}) =>
    api
      .get(path`${ensino}/questao/shortname/${cdShortname}/questionario/${idQuestionario}`)
      .then(asList<Questao>),
  // The alternative and the attachment can't be omitted from the body, so the one that doesn't
  // apply is sent as null.
  responderQuestao: (resposta: NovaRespostaQuestao) =>
    api.post(path`${ensino}/questao/resposta`, resposta).then(unlessRefused),
  deletarRespostaQuestaoAnexo: ({idResposta}: {idResposta: Codigo}) =>
    api.delete(path`${ensino}/questao/resposta/${idResposta}`),
  logAcessoQuestao: ({idQuestionario, idQuestao}: Chave & {idQuestao: Codigo}) =>
    api.get(path`${ensino}/questao/log-acesso-questao/${idQuestionario}/${idQuestao}`),
});
