import type {Codigo} from '@/api/types';
import {requestGetQuestionario, requestListarQuestoes} from '@/store/requests';
import {questionario as slice} from '@/store/slices/questionario';
import {store} from '@/store/store';
import {isRegistroDe} from './useQuestionarioCarregado';

export interface ChaveQuestoes {
  idQuestionario: Codigo;
  cdShortname: string;
}

/**
 * Loads a questionnaire, and only after that its questions. The server may create the student's attempt with the
 * first request, and the questions belong to that attempt.
 */
export async function carregarQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const questionario = await requestGetQuestionario({idQuestionario});
  return questionario.outcome === 'ok' ? requestListarQuestoes({idQuestionario, cdShortname}) : questionario;
}

/**
 * Loads the questionnaire and its questions at the same time. Use this once the student is answering, because the
 * attempt exists by then.
 */
export async function relerQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const lendoQuestionario = requestGetQuestionario({idQuestionario});
  const lendoQuestoes = requestListarQuestoes({idQuestionario, cdShortname});
  const questionario = await lendoQuestionario;
  return questionario.outcome === 'ok' ? lendoQuestoes : questionario;
}

/**
 * Whether the store still holds this questionnaire. The store has room for only one. If the student has opened
 * another questionnaire meanwhile, data that arrives late must not overwrite it.
 */
export const isAindaAberto = (idQuestionario: Codigo): boolean =>
  isRegistroDe(idQuestionario, store.stateOf(slice));
