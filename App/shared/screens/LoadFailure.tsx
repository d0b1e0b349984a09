import {Appeared} from '../../core/touch/Appeared';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import type {LoadState} from './LoadState';

export interface FailureTexts {
  /** Where the answer itself doesn't say why the load failed. */
  defaultFailureText?: string;
  buttonText?: string;
}

interface Props extends FailureTexts {
  load: LoadState<unknown>;
  /** On a ground of its own. */
  textColor?: string;
}

/** Why a load failed, with a button that tries again; nothing while it hasn't. */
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
      {/* What was loaded comes where the button stood. */}
      <Appeared />
    </>
  );
}
