import {useIsFocused} from '@react-navigation/native';
import {useMemo, useState} from 'react';

import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {type QuestionarioState, questionario as slice} from '@/store/slices/questionario';
import {useSlice} from '@/store/useSlice';

type Dono = {idQuestionario: Codigo} | null;

/** Whether the store, which has room for one questionnaire, holds or is loading this one. */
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

export function useQuestionarioCarregado(idQuestionario: Codigo | undefined) {
  const state = useSlice(slice);
  return useMemo(() => lerQuestionario(idQuestionario, state), [idQuestionario, state]);
}

/** Keeps the old data while a question covers the list, which would otherwise lose its scroll position. */
export function useQuestionarioNoTopo(idQuestionario: Codigo | undefined) {
  const atual = useQuestionarioCarregado(idQuestionario);
  const flNoTopo = useIsFocused();
  const [mostrado, setMostrado] = useState(atual);
  if (flNoTopo && mostrado !== atual) setMostrado(atual);
  return mostrado;
}
