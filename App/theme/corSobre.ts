import {canaisDe, claridadeDe} from './claridade';
import {Colors} from './Colors';

// Of a ground on which black and white are read equally well.
const CLARIDADE_MEDIA = 0.18;

/** The colour of text and icons on a coloured ground: white, or black where white couldn't be read. */
export const corSobre = (fundo: string): string =>
  claridadeDe(canaisDe(fundo) ?? []) <= CLARIDADE_MEDIA ? Colors.white : Colors.black;
