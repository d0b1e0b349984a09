import type {LoadAnswer} from '../../core/hooks/settle';

/** An answer that takes as long as one of a server. */
export const respostaLenta = <T>(answer: LoadAnswer<T>): Promise<LoadAnswer<T>> =>
  new Promise(resolve => setTimeout(() => resolve(answer), 600));
