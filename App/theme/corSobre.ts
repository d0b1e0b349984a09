import {canaisDe, claridadeDe} from './claridade';
import {Colors} from './Colors';

// The lightness of a background on which black and white text are equally readable.
const CLARIDADE_MEDIA = 0.18;

/** The colour for text and icons on a coloured background: white, or black if white couldn't be read. */
export const corSobre = (fundo: string): string =>
  claridadeDe(canaisDe(fundo) ?? []) <= CLARIDADE_MEDIA ? Colors.white : Colors.black;
