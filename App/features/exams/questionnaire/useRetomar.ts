import {useEffect} from 'react';

import type {Codigo} from '../../../api/types';
import {useWhenOnTop} from '../../../core/hooks/useWhenOnTop';
import {questionario as slice} from '../../../store/slices/questionario';
import {store} from '../../../store/store';
import {useSlice} from '../../../store/useSlice';
import type {Pertence} from './useQuestionarioCarregado';

/** Loads again what another questionnaire has taken out of the store, once the student is back here. */
export function useRetomar(
  idQuestionario: Codigo | undefined,
  pertence: Pertence,
  carregar: () => Promise<unknown>,
): void {
  const flTomado = !pertence(idQuestionario, useSlice(slice));
  const retomar = useWhenOnTop(() => {
    if (!pertence(idQuestionario, store.stateOf(slice))) void carregar();
  });
  useEffect(() => {
    if (flTomado) retomar();
  }, [flTomado, retomar]);
}
