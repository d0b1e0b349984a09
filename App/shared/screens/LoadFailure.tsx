/*
 * Explains a failed load and offers a button that fetches again; without a failure it draws
 * nothing.
 */
import {Appeared} from '@/core/touch/Appeared';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import type {LoadState} from './LoadState';

export interface FailureTexts {
  /**
   * Used if the load gives no reason, that is, if `failureText` is null or undefined; an empty
   * string would be shown as it is.
   */
  defaultFailureText?: string;
  buttonText?: string;
}

interface Props extends FailureTexts {
  load: LoadState<unknown>;
  textColor?: string;
}

export function LoadFailure({
  load: {hasFailed, failureText, fetch},
  defaultFailureText = 'Ocorreu um problema ao carregar os dados',
  buttonText,
  textColor,
}: Props) {
  if (!hasFailed) return null;
  return (
    <>
      <SemConteudoComponentRefresh
        texto={failureText ?? defaultFailureText}
        textButton={buttonText}
        textColor={textColor}
        onRefresh={() => void fetch()}
      />
      {/* Blocks a second tap, because the loaded content takes the button's place. */}
      <Appeared />
    </>
  );
}
