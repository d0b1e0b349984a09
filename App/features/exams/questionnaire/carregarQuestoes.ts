import type {Codigo} from '@/api/types';
import {requestGetQuestionario, requestListarQuestoes} from '@/store/requests';
import {questionario as slice} from '@/store/slices/questionario';
import {store} from '@/store/store';
import {isRegistroDe} from './useQuestionarioCarregado';

export interface ChaveQuestoes {
  idQuestionario: Codigo;
  cdShortname: string;
}

/** The questions belong to an attempt, which the server may create only with the first request. */
export async function carregarQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const questionario = await requestGetQuestionario({idQuestionario});
  return questionario.outcome === 'ok' ? requestListarQuestoes({idQuestionario, cdShortname}) : questionario;
}

/** Once the student is answering, the attempt exists, and both can load at the same time. */
export async function relerQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const lendoQuestionario = requestGetQuestionario({idQuestionario});
  const lendoQuestoes = requestListarQuestoes({idQuestionario, cdShortname});
  const questionario = await lendoQuestionario;
  return questionario.outcome === 'ok' ? lendoQuestoes : questionario;
}

/** The store has room for one questionnaire, which late data of another one must not overwrite. */
export const isAindaAberto = (idQuestionario: Codigo): boolean =>
  isRegistroDe(idQuestionario, store.stateOf(slice));
