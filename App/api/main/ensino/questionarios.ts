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

/** Endpoints for a subject's questionnaires, with their questions and the student's answers. */
export const questionariosEndpoints = (api: ApiClient) => ({
  listarQuestionarios: ({cdShortname, semana}: {cdShortname: string; semana?: string | null}) =>
    api
      .get(montarUrl(path`${ensino}/questionario/disciplina/${cdShortname}`, semana))
      .then(asList<Questionario>),
  getPraxaAlunoHibrido: (cdShortname: string) =>
    api.get(path`${ensino}/questionario/disciplina/${cdShortname}/PRAXA`).then(asList<Questionario>),
  listarStatusQuestionarios: (questionarios: Chave[]) =>
    api.post(path`${ensino}/questionario/status/`, questionarios).then(asList<StatusQuestionario>),

  getQuestionario: ({idQuestionario}: Chave) =>
    api.get(path`${ensino}/questionario/${idQuestionario}`).then(asRecord<Questionario>),
  finalizarQuestionario: ({idQuestionario}: Chave) =>
    api
      .post(path`${ensino}/questionario/finaliza/${idQuestionario}`)
      .then(unlessRefused)
      .then(asRecord<Questionario>),
  /** Gives the number of additional attempts that the student has used. The first attempt isn't counted. */
  getQtdNovaTentativa: ({idQuestionario}: Chave) =>
    api.get(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`).then(asNumber),
  postNovaTentativa: ({idQuestionario}: Chave) =>
    api.post(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`).then(unlessRefused),
  /**
   * Gives true if the student gets the grade only after handing in the internship documents. The screen then shows a
   * notice about this condition.
   */
  getFlagExibirMensagemCondicionadaQuestionario: (idQuestionario: Codigo) =>
    api.get(path`${lyceum}/aluno-disciplina/verificar-exibe-mensagem-condicionada/${idQuestionario}`),

  listarQuestoes: ({cdShortname, idQuestionario}: Chave & {cdShortname: string}) =>
    api
      .get(path`${ensino}/questao/shortname/${cdShortname}/questionario/${idQuestionario}`)
      .then(asList<Questao>),
  responderQuestao: (resposta: NovaRespostaQuestao) =>
    api.post(path`${ensino}/questao/resposta`, resposta).then(unlessRefused),
  /** Removes the file that the student has sent as the answer to a question. */
  deletarRespostaQuestaoAnexo: ({idResposta}: {idResposta: Codigo}) =>
    api.delete(path`${ensino}/questao/resposta/${idResposta}`),
  /** Records that the student opened a question. */
  logAcessoQuestao: ({idQuestionario, idQuestao}: Chave & {idQuestao: Codigo}) =>
    api.get(path`${ensino}/questao/log-acesso-questao/${idQuestionario}/${idQuestao}`),
});
