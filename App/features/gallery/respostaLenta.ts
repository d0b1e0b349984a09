import {pause} from '../../core/hooks/pause';
import type {LoadAnswer} from '../../core/hooks/settle';

/** An answer that takes as long as one of a server. */
export const respostaLenta = <T>(answer: LoadAnswer<T>): Promise<LoadAnswer<T>> =>
  pause(600).then(() => answer);
