import {useEffect} from 'react';

import type {Codigo} from '@/api/types';
import {useWhenOnTop} from '@/core/hooks/useWhenOnTop';
import {questionario as slice} from '@/store/slices/questionario';
import {store} from '@/store/store';
import {useSlice} from '@/store/useSlice';
import type {Pertence} from './useQuestionarioCarregado';

/**
 * Loads this page's questionnaire again if another one has taken its place in the store, which has room for only one.
 * Waits until the student is back on this page.
 */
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
