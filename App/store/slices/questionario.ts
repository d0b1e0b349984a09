import type {NovaRespostaQuestao, Questao, Questionario} from '../../api/main/ensino/questionariosTypes';
import {MainApi} from '../../api/main/MainApi';
import {callServer} from '../callServer';
import {legacySlice} from '../legacySlice';
import type {Params} from './params';
import {respostasDadas} from './respostasDadas';

type Chave = Params<'getQuestionario'>;
type ChaveQuestoes = Params<'listarQuestoes'>;
type ChaveArquivo = Params<'getLinkArquivoRetorno'>;

/** The fields of the state that belong to one kind of request, except its result. */
type Pedido<Nome extends string, Entrada> = Record<`${Nome}Feching`, boolean> &
  Record<`${Nome}Params`, Entrada | null> &
  Record<`${Nome}Error`, string | null>;

export type QuestionarioState = Pedido<'questionario' | 'finalizarQuestionario', Chave> &
  Pedido<'qtdNovaTentativa' | 'novaTentativa', Chave> &
  Pedido<'listaQuestoes', ChaveQuestoes> &
  Pedido<'responderQuestao', NovaRespostaQuestao> &
  Pedido<'arquivoRetorno', ChaveArquivo> & {
    questionario: Questionario | null;
    listaQuestoes: Questao[];
    responderQuestao: unknown;
    /** The address of the file with which the teacher has answered the student's work. */
    arquivoRetorno: string | null;
    /** How many new attempts the student has already used. */
    qtdNovaTentativa: number | null;
    novaTentativa: unknown;
    /**
     * The questionnaire for which the data above was loaded. Needed because the screens of two questionnaires can be
     * open at once and share this state.
     */
    questionarioDe: Chave | null;
    listaQuestoesDe: Chave | null;
    qtdNovaTentativaDe: Chave | null;
  };

const parado = <Nome extends string>(nome: Nome, fetching: boolean) =>
  ({[`${nome}Feching`]: fetching, [`${nome}Params`]: null, [`${nome}Error`]: null}) as Pedido<Nome, never>;

const INITIAL_STATE: QuestionarioState = {
  ...parado('questionario', true),
  ...parado('listaQuestoes', true),
  ...parado('responderQuestao', true),
  ...parado('finalizarQuestionario', true),
  ...parado('arquivoRetorno', true),
  ...parado('qtdNovaTentativa', false),
  ...parado('novaTentativa', false),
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

const fields = <Nome extends string>(nome: Nome) =>
  ({fetching: `${nome}Feching`, input: `${nome}Params`, error: `${nome}Error`}) as const;

/**
 * The questionnaire that the student is answering. The screen with its overview and the one with its questions share
 * this state.
 */
export const questionario = legacySlice('questionario', INITIAL_STATE, {
  getQuestionario: {
    ...fields('questionario'),
    inputOfResult: 'questionarioDe',
    result: {questionario: 'questionario'},
    empty: null,
    serve: callServer({
      call: (params: Chave) => MainApi.create().getQuestionario(params),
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
      call: async (params: ChaveQuestoes) => {
        const answer = await MainApi.create().listarQuestoes(params);
        return answer.ok && Array.isArray(answer.data)
          ? {...answer, data: respostasDadas.sobre(answer.data)}
          : answer;
      },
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
      call: async (resposta: NovaRespostaQuestao) => {
        const answer = await MainApi.create().responderQuestao(resposta);
        if (answer.ok && answer.data) respostasDadas.contar(resposta);
        return answer;
      },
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
      call: (params: Chave) => MainApi.create().finalizarQuestionario(params),
      needsBody: true,
      failure: 'Não foi possível finalizar seu questionário',
      failureFor: 'both',
    }),
  },
  linkArquivoRetorno: {
    ...fields('arquivoRetorno'),
    result: {arquivoRetorno: 'arquivoRetorno'},
    serve: callServer({
      call: (params: ChaveArquivo) => MainApi.create().getLinkArquivoRetorno(params),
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
      call: (params: Chave) => MainApi.create().getQtdNovaTentativa(params),
      failure: 'Não foi possível carregar a quantidade de tentativas restantes',
      failureFor: 'both',
    }),
  },
  postNovaTentativa: {
    ...fields('novaTentativa'),
    result: {novaTentativa: 'novaTentativa'},
    serve: callServer({
      call: (params: Chave) => MainApi.create().postNovaTentativa(params),
      needsBody: true,
      failure: 'Não foi possível iniciar uma nvoa tentativa',
      failureFor: 'both',
    }),
  },
});
