/*
 * Resolves to the given answer, unchanged, only after pause(600).
 */
import {pause} from '@/core/basics/pause';
import type {LoadAnswer} from '@/core/basics/settle';

export const respostaLenta = <T>(answer: LoadAnswer<T>): Promise<LoadAnswer<T>> =>
  pause(600).then(() => answer);
