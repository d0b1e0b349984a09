import {path, raw} from '../../../core/http/path';
import type {ApiClient} from '../../../core/http/types';
import {ApiPrefixes} from '../../../core/settings/ApiPrefixes';
import type {Codigo} from '../../types';
import {montarUrl} from './montarUrl';
import type {NovaRespostaQuestao, Questao, Questionario, StatusQuestionario} from './questionariosTypes';

const ensino = raw(ApiPrefixes.objetoEnsinoBaseApi);
const lyceum = raw(ApiPrefixes.lyceumBaseApi);

interface Chave {
  idQuestionario: Codigo;
}

/** A subject's questionnaires with their questions and answers. */
export const questionariosEndpoints = (api: ApiClient) => ({
  listarQuestionarios: ({cdShortname, semana}: {cdShortname: string; semana?: string | null}) =>
    api.get<Questionario[]>(montarUrl(path`${ensino}/questionario/disciplina/${cdShortname}`, semana)),
  getPraxaAlunoHibrido: (cdShortname: string) =>
    api.get<Questionario[]>(path`${ensino}/questionario/disciplina/${cdShortname}/PRAXA`),
  listarStatusQuestionarios: (questionarios: Chave[]) =>
    api.post<StatusQuestionario[]>(path`${ensino}/questionario/status/`, questionarios),

  getQuestionario: ({idQuestionario}: Chave) =>
    api.get<Questionario>(path`${ensino}/questionario/${idQuestionario}`),
  finalizarQuestionario: ({idQuestionario}: Chave) =>
    api.post<Questionario>(path`${ensino}/questionario/finaliza/${idQuestionario}`),
  /** How many new attempts the student has used; the first attempt does not count. */
  getQtdNovaTentativa: ({idQuestionario}: Chave) =>
    api.get<number>(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`),
  postNovaTentativa: ({idQuestionario}: Chave) =>
    api.post(path`${ensino}/questionario/nova-tentativa/${idQuestionario}`),
  /** Whether the questionnaire's conditional notice is shown. */
  getFlagExibirMensagemCondicionadaQuestionario: (idQuestionario: Codigo) =>
    api.get<boolean>(
      path`${lyceum}/aluno-disciplina/verificar-exibe-mensagem-condicionada/${idQuestionario}`,
    ),

  listarQuestoes: ({cdShortname, idQuestionario}: Chave & {cdShortname: string}) =>
    api.get<Questao[]>(path`${ensino}/questao/shortname/${cdShortname}/questionario/${idQuestionario}`),
  responderQuestao: (resposta: NovaRespostaQuestao) => api.post(path`${ensino}/questao/resposta`, resposta),
  /** Removes the file of an answer. */
  deletarRespostaQuestaoAnexo: ({idResposta}: {idResposta: Codigo}) =>
    api.delete(path`${ensino}/questao/resposta/${idResposta}`),
  /** Records that the student opened a question. */
  logAcessoQuestao: ({idQuestionario, idQuestao}: Chave & {idQuestao: Codigo}) =>
    api.get(path`${ensino}/questao/log-acesso-questao/${idQuestionario}/${idQuestao}`),
});
