/*
 * Keeps everything about a questionnaire in one slice: loading it and its questions, answering,
 * finishing, the teacher's returned file and new attempts. Each operation has its own flag, input
 * and error, whose names derive from one prefix, so operations can run side by side without
 * touching each other's progress. Loading and finishing both write the questionnaire itself. The
 * `De` fields tell a screen whose data it is looking at.
 */
import type {NovaRespostaQuestao, Questao, Questionario} from '@/api/main/ensino/questionariosTypes';
import {mainApi} from '@/api/main/MainApi';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';

type QuestionarioKey = Params<'getQuestionario'>;
type QuestoesKey = Params<'listarQuestoes'>;
type ArquivoKey = Params<'getLinkArquivoRetorno'>;

/**
 * The prefix `listaQuestoes` gives `listaQuestoesFeching`, `listaQuestoesParams` and
 * `listaQuestoesError`. `idle` and `fields` build the same names at run time, so a change of
 * spelling must be made in all three.
 */
type RequestState<Name extends string, Input> = Record<`${Name}Feching`, boolean> &
  Record<`${Name}Params`, Input | null> &
  Record<`${Name}Error`, string | null>;

export type QuestionarioState = RequestState<'questionario' | 'finalizarQuestionario', QuestionarioKey> &
  RequestState<'qtdNovaTentativa' | 'novaTentativa', QuestionarioKey> &
  RequestState<'listaQuestoes', QuestoesKey> &
  RequestState<'responderQuestao', NovaRespostaQuestao> &
  RequestState<'arquivoRetorno', ArquivoKey> & {
    questionario: Questionario | null;
    /**
     * Never null: it starts as an empty list and a failed load empties it again, so screens can
     * map over it directly.
     */
    listaQuestoes: Questao[];
    responderQuestao: unknown;
    /** The address of the file that the teacher has sent back. */
    arquivoRetorno: string | null;
    /** How many new attempts the student has already used. */
    qtdNovaTentativa: number | null;
    novaTentativa: unknown;
    /** What the data was loaded for, because the screens of two questionnaires can share this state. */
    questionarioDe: QuestionarioKey | null;
    /**
     * Separate from `questionarioDe`, because the questions are loaded by their own request and
     * may belong to another questionnaire for a while.
     */
    listaQuestoesDe: QuestionarioKey | null;
    qtdNovaTentativaDe: QuestionarioKey | null;
  };

/**
 * The cast is needed because TypeScript widens computed keys to plain strings. With `never` as the
 * input type, the null input fits every operation's state.
 */
const idle = <Name extends string>(name: Name, fetching: boolean) =>
  ({[`${name}Feching`]: fetching, [`${name}Params`]: null, [`${name}Error`]: null}) as RequestState<
    Name,
    never
  >;

/**
 * The first five flags are true before any request has been made, so a screen can't take true as
 * proof that one is running. The two flags for new attempts start false.
 */
const INITIAL_STATE: QuestionarioState = {
  ...idle('questionario', true),
  ...idle('listaQuestoes', true),
  ...idle('responderQuestao', true),
  ...idle('finalizarQuestionario', true),
  ...idle('arquivoRetorno', true),
  ...idle('qtdNovaTentativa', false),
  ...idle('novaTentativa', false),
  questionario: null,
  listaQuestoes: [],
  responderQuestao: null,
  arquivoRetorno: null,
  qtdNovaTentativa: null,
  novaTentativa: null,
  questionarioDe: null,
  listaQuestoesDe: null,
  qtdNovaTentativaDe: null,
};

/**
 * `as const` keeps the names as literal types, so that they can be matched against the keys of the
 * state.
 */
const fields = <Name extends string>(name: Name) =>
  ({fetching: `${name}Feching`, input: `${name}Params`, error: `${name}Error`}) as const;

/**
 * The keys of this object also name the actions: `getQtdNovaTentativa` gives
 * `GET_QTD_NOVA_TENTATIVA_REQUEST`. Renaming a key changes the types that are dispatched.
 */
export const questionario = legacySlice('questionario', INITIAL_STATE, {
  getQuestionario: {
    ...fields('questionario'),
    inputOfResult: 'questionarioDe',
    result: {questionario: 'questionario'},
    empty: null,
    serve: callServer({
      // Without `needsBody`, an answer of null counts as success and leaves `questionario` null.
      call: (params: QuestionarioKey) => mainApi().getQuestionario(params),
      failure: 'Não foi possível carregar o questionário',
      failureFor: 'slice',
    }),
  },
  listarQuestoes: {
    ...fields('listaQuestoes'),
    inputOfResult: 'listaQuestoesDe',
    result: {listaQuestoes: 'listaQuestoes'},
    empty: [],
    serve: callServer({
      // Here an answer of null is a failure, after which the list is empty and the error is set.
      call: (params: QuestoesKey) => mainApi().listarQuestoes(params),
      needsBody: true,
      failure: 'Não foi possível listar as questões',
      failureFor: 'slice',
    }),
  },
  responderQuestao: {
    ...fields('responderQuestao'),
    result: {responderQuestao: 'responderQuestao'},
    empty: null,
    serve: callServer({
      // Answers are sent one after another: a second one waits until the first has been served, so
      // quick taps on two questions lose neither.
      call: (resposta: NovaRespostaQuestao) => mainApi().responderQuestao(resposta),
      needsBody: true,
      failure: 'Não foi possível enviar sua resposta',
      failureFor: 'both',
    }),
  },
  finalizarQuestionario: {
    ...fields('finalizarQuestionario'),
    inputOfResult: 'questionarioDe',
    result: {questionario: 'questionario'},
    serve: callServer({
      // The answer replaces the questionnaire that `getQuestionario` loaded, and `questionarioDe`
      // is set along with it, so the two stay in step.
      call: (params: QuestionarioKey) => mainApi().finalizarQuestionario(params),
      needsBody: true,
      failure: 'Não foi possível finalizar seu questionário',
      failureFor: 'both',
    }),
  },
  linkArquivoRetorno: {
    ...fields('arquivoRetorno'),
    result: {arquivoRetorno: 'arquivoRetorno'},
    serve: callServer({
      call: (params: ArquivoKey) => mainApi().getLinkArquivoRetorno(params),
      needsBody: true,
      failure: 'Não foi possível carrregar o arquivo de retorno do seu mediador',
      failureFor: 'both',
    }),
  },
  getQtdNovaTentativa: {
    ...fields('qtdNovaTentativa'),
    inputOfResult: 'qtdNovaTentativaDe',
    result: {qtdNovaTentativa: 'qtdNovaTentativa'},
    serve: callServer({
      call: (params: QuestionarioKey) => mainApi().getQtdNovaTentativa(params),
      failure: 'Não foi possível carregar a quantidade de tentativas restantes',
      failureFor: 'both',
    }),
  },
  postNovaTentativa: {
    ...fields('novaTentativa'),
    result: {novaTentativa: 'novaTentativa'},
    serve: callServer({
      call: (params: QuestionarioKey) => mainApi().postNovaTentativa(params),
      needsBody: true,
      failure: 'Não foi possível iniciar uma nvoa tentativa',
      failureFor: 'both',
    }),
  },
});
