import type {Codigo} from '../../../api/types';
import {requestGetQuestionario, requestListarQuestoes} from '../../../store/requests';
import {questionario as slice} from '../../../store/slices/questionario';
import {store} from '../../../store/store';
import {isRegistroDe} from './useQuestionarioCarregado';

export interface ChaveQuestoes {
  idQuestionario: Codigo;
  cdShortname: string;
}

/** Reads a questionnaire, and then its questions: the university may make the attempt with the first. */
export async function carregarQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const questionario = await requestGetQuestionario({idQuestionario});
  return questionario.outcome === 'ok' ? requestListarQuestoes({idQuestionario, cdShortname}) : questionario;
}

/** Reads both side by side, once the student is answering. */
export async function relerQuestoes({idQuestionario, cdShortname}: ChaveQuestoes) {
  const lendoQuestionario = requestGetQuestionario({idQuestionario});
  const lendoQuestoes = requestListarQuestoes({idQuestionario, cdShortname});
  const questionario = await lendoQuestionario;
  return questionario.outcome === 'ok' ? lendoQuestoes : questionario;
}

/** The student may have opened another questionnaire since: that one keeps the store. */
export const isAindaAberto = (idQuestionario: Codigo): boolean =>
  isRegistroDe(idQuestionario, store.stateOf(slice));
