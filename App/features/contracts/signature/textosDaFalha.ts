/*
 * Chooses the failure texts by whether rows are already loaded; only then is a button text set.
 */
import type {FailureTexts} from '@/shared/screens/LoadFailure';
import type {LoadState} from '@/shared/screens/LoadState';

export const textosDaFalha = (
  {data}: LoadState<readonly unknown[]>,
  semLinhas: string,
  comLinhas: string,
): FailureTexts =>
  data?.length
    ? {defaultFailureText: comLinhas, buttonText: 'Tentar novamente'}
    : {defaultFailureText: semLinhas};
