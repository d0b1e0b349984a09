/*
 * Turns the operations of the slices into functions that screens can await, each giving an outcome
 * of ok, failed or superseded. Called plainly, a second request of the same type supersedes the
 * first, which suits loading. Those wrapped in oneByOne wait for the previous call instead, so
 * each caller gets a result unless the session changes.
 */
import {oneByOne, requestOf} from './requestOf';
import {arquivosCurso, arquivosDownload} from './slices/arquivos';
import {auth} from './slices/auth';
import {comboAno, comboCategoria, comboDisciplina, comboMediador, comboModulo} from './slices/combos';
import {forumDiscussoes, forumDiscussoesMarcadas, forumMinhasParticipacoes} from './slices/forum';
import {questionario} from './slices/questionario';

export const requestLogin = requestOf(auth, 'login');

export const requestArquivosCurso = requestOf(arquivosCurso, 'arquivosCurso');
/**
 * Two links requested in quick succession are fetched in turn, and both callers get theirs.
 */
export const requestArquivosDownload = oneByOne(requestOf(arquivosDownload, 'arquivosDownload'));

/**
 * The questionnaire requests share a slice but have different action types, so they don't
 * supersede one another.
 */
export const requestGetQuestionario = requestOf(questionario, 'getQuestionario');
export const requestListarQuestoes = requestOf(questionario, 'listarQuestoes');
export const requestResponderQuestao = oneByOne(requestOf(questionario, 'responderQuestao'));
/**
 * This queue orders only calls of this function, not those of requestResponderQuestao.
 */
export const requestFinalizarQuestionario = oneByOne(requestOf(questionario, 'finalizarQuestionario'));
export const requestLinkArquivoRetorno = requestOf(questionario, 'linkArquivoRetorno');
export const requestGetQtdNovaTentativa = requestOf(questionario, 'getQtdNovaTentativa');
export const requestPostNovaTentativa = oneByOne(requestOf(questionario, 'postNovaTentativa'));

export const requestForumDiscussoes = requestOf(forumDiscussoes, 'forumDiscussoes');
export const requestForumDiscussoesMarcadas = requestOf(forumDiscussoesMarcadas, 'forumDiscussoesMarcadas');
export const requestForumMinhasParticipacoes = requestOf(
  forumMinhasParticipacoes,
  'forumMinhasParticipacoes',
);

export const requestComboAno = requestOf(comboAno, 'comboAno');
export const requestComboModulo = requestOf(comboModulo, 'comboModulo');
export const requestComboDisciplina = requestOf(comboDisciplina, 'comboDisciplina');
export const requestComboMediador = requestOf(comboMediador, 'comboMediador');
export const requestComboCategoria = requestOf(comboCategoria, 'comboCategoria');
