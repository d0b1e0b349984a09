import {pause} from '@/core/basics/pause';
import type {LoadAnswer} from '@/core/basics/settle';

/** Gives an answer after a short delay, as if it came from a server. */
export const respostaLenta = <T>(answer: LoadAnswer<T>): Promise<LoadAnswer<T>> =>
  pause(600).then(() => answer);
