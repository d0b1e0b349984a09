import {useIsFocused} from '@react-navigation/native';
import {useMemo, useState} from 'react';

import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {questionario as slice, type QuestionarioState} from '../../../store/slices/questionario';
import {useSlice} from '../../../store/useSlice';

type Dono = {idQuestionario: Codigo} | null;

/** Tells whether the store holds or loads something of this questionnaire: the pages of two of them share it. */
export type Pertence = (idQuestionario: Codigo | undefined, state: QuestionarioState) => boolean;

const isDe = (idQuestionario: Codigo | undefined, dono: Dono) =>
  mesmoCodigo(dono?.idQuestionario, idQuestionario);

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
    /** New attempts used; nothing while that isn't known. */
    qtdNovaTentativa: flContagem ? (state.qtdNovaTentativa ?? undefined) : undefined,
  };
}

/** What the store holds of one questionnaire. Whatever belongs to another one counts as not loaded yet. */
export function useQuestionarioCarregado(idQuestionario: Codigo | undefined) {
  const state = useSlice(slice);
  return useMemo(() => lerQuestionario(idQuestionario, state), [idQuestionario, state]);
}

/** The same for a page that questions are opened from: their reloads don't move it while they cover it. */
export function useQuestionarioNoTopo(idQuestionario: Codigo | undefined) {
  const atual = useQuestionarioCarregado(idQuestionario);
  const flNoTopo = useIsFocused();
  const [mostrado, setMostrado] = useState(atual);
  if (flNoTopo && mostrado !== atual) setMostrado(atual);
  return mostrado;
}
