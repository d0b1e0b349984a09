import {useIsFocused} from '@react-navigation/native';
import {useMemo, useState} from 'react';

import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {type QuestionarioState, questionario as slice} from '@/store/slices/questionario';
import {useSlice} from '@/store/useSlice';

type Dono = {idQuestionario: Codigo} | null;

/**
 * Tells whether the store holds or is loading data of this questionnaire. All open pages share the store, which has
 * room for only one questionnaire.
 */
export type Pertence = (idQuestionario: Codigo | undefined, state: QuestionarioState) => boolean;

const isDe = (idQuestionario: Codigo | undefined, dono: Dono) =>
  isSameId(dono?.idQuestionario, idQuestionario);

export const isRegistroDe: Pertence = (id, {questionarioFeching, questionarioParams, questionarioDe}) =>
  isDe(id, questionarioFeching ? questionarioParams : questionarioDe);

export const isListaDe: Pertence = (id, {listaQuestoesFeching, listaQuestoesParams, listaQuestoesDe}) =>
  isDe(id, listaQuestoesFeching ? listaQuestoesParams : listaQuestoesDe);

function lerQuestionario(idQuestionario: Codigo | undefined, state: QuestionarioState) {
  const flRegistro = isRegistroDe(idQuestionario, state);
  const flLista = isListaDe(idQuestionario, state) && !state.listaQuestoesFeching;
  const flContagem =
    isDe(idQuestionario, state.qtdNovaTentativaDe) &&
    !state.qtdNovaTentativaFeching &&
    !state.qtdNovaTentativaError;

  return {
    flCarregando: !flRegistro || state.questionarioFeching,
    questionario: flRegistro ? state.questionario : null,
    flListando: !flLista,
    dsFalhaLista: flLista ? state.listaQuestoesError : null,
    questoes: flLista ? state.listaQuestoes : [],
    /** How many new attempts the student has already used. Undefined if that isn't known. */
    qtdNovaTentativa: flContagem ? (state.qtdNovaTentativa ?? undefined) : undefined,
  };
}

/**
 * The data of one questionnaire from the store. If the store holds another questionnaire, this one counts as not
 * loaded yet.
 */
export function useQuestionarioCarregado(idQuestionario: Codigo | undefined) {
  const state = useSlice(slice);
  return useMemo(() => lerQuestionario(idQuestionario, state), [idQuestionario, state]);
}

/**
 * The data of a questionnaire for the page that lists its questions. The page of a single question opens on top of
 * that list and loads the data again after each answer. Until the student returns, the list keeps its old data, so
 * that it doesn't turn into a spinner and lose its scroll position.
 */
export function useQuestionarioNoTopo(idQuestionario: Codigo | undefined) {
  const atual = useQuestionarioCarregado(idQuestionario);
  const flNoTopo = useIsFocused();
  const [mostrado, setMostrado] = useState(atual);
  if (flNoTopo && mostrado !== atual) setMostrado(atual);
  return mostrado;
}
