import {useEffect} from 'react';

import type {Codigo} from '@/api/types';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {questionario as slice} from '@/store/slices/questionario';
import {store} from '@/store/store';
import {useSlice} from '@/store/useSlice';
import type {Pertence} from './useQuestionarioCarregado';

/** The store has room for one questionnaire, and another one may have taken its place. */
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
