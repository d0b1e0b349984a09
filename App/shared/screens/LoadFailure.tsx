import {Appeared} from '@/core/touch/Appeared';
import {SemConteudoComponentRefresh} from '../lists/SemConteudoComponentRefresh';
import type {LoadState} from './LoadState';

export interface FailureTexts {
  /** Shown if the server's answer doesn't say why the load failed. */
  defaultFailureText?: string;
  buttonText?: string;
}

interface Props extends FailureTexts {
  load: LoadState<unknown>;
  /** The colour of the text, for a screen with a background colour of its own. */
  textColor?: string;
}

/** Tells why a load has failed, with a button that loads again. If the load hasn't failed, it renders nothing. */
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
      {/* Blocks touches for a moment when the button disappears, because the loaded content takes its place. */}
      <Appeared />
    </>
  );
}
