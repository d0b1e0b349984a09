import type {FailureTexts} from '@/shared/screens/LoadFailure';
import type {LoadState} from '@/shared/screens/LoadState';

/**
 * The texts for a list that failed to load: `semLinhas` if the list is empty, `comLinhas` if rows are already visible
 * and only the next ones are missing.
 */
export const textosDaFalha = (
  {data}: LoadState<readonly unknown[]>,
  semLinhas: string,
  comLinhas: string,
): FailureTexts =>
  data?.length
    ? {defaultFailureText: comLinhas, buttonText: 'Tentar novamente'}
    : {defaultFailureText: semLinhas};
