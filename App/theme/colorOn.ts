import {Colors} from './Colors';
import {channelsOf, lightnessOf} from './lightness';

// The lightness of a background on which black and white text are equally readable.
const MIDDLE_LIGHTNESS = 0.18;

/** The colour for text and icons on a coloured background: white, or black if white couldn't be read. */
export const colorOn = (background: string): string =>
  lightnessOf(channelsOf(background) ?? []) <= MIDDLE_LIGHTNESS ? Colors.white : Colors.black;
