import type {Codigo} from '../../../api/types';
import {mesmoCodigo} from '../../../core/texts/mesmoCodigo';
import {questionario as slice, type QuestionarioState} from '../../../store/slices/questionario';
import {store} from '../../../store/store';
import {useSlice} from '../../../store/useSlice';

type Dono = {idQuestionario: Codigo} | null;

/** Whose questionnaire the store holds, or is loading: the pages of two of them share it. */
export function isDoStore(
  idQuestionario: Codigo | undefined,
  {questionarioFeching, questionarioParams, questionarioDe}: QuestionarioState = store.stateOf(slice),
): boolean {
  const dono = questionarioFeching ? questionarioParams : questionarioDe;
  return mesmoCodigo(dono?.idQuestionario, idQuestionario);
}

/** What the store holds of one questionnaire. Whatever belongs to another one counts as not loaded yet. */
export function useQuestionarioCarregado(idQuestionario: Codigo | undefined) {
  const state = useSlice(slice);
  const isMeu = (dono: Dono) => mesmoCodigo(dono?.idQuestionario, idQuestionario);
  const flProprio = isDoStore(idQuestionario, state);
  const flListaPropria = isMeu(state.listaQuestoesDe) && !state.listaQuestoesFeching;
  const flContagemPropria =
    isMeu(state.qtdNovaTentativaDe) && !state.qtdNovaTentativaFeching && !state.qtdNovaTentativaError;

  return {
    /** Another questionnaire has taken the store over. */
    flTomado: !flProprio,
    flCarregando: !flProprio || state.questionarioFeching,
    questionario: flProprio ? state.questionario : null,
    flListando: !flListaPropria,
    dsFalhaLista: flListaPropria ? state.listaQuestoesError : null,
    questoes: flListaPropria ? state.listaQuestoes : [],
    /** New attempts used; nothing while that isn't known. */
    qtdNovaTentativa: flContagemPropria ? (state.qtdNovaTentativa ?? undefined) : undefined,
  };
}
