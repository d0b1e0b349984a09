import {Colors} from './Colors';
import {channelsOf, lightnessOf} from './lightness';

// On a background this light, black and white text are equally readable.
const MIDDLE_LIGHTNESS = 0.18;

/** For text and icons on a coloured background. */
export const colorOn = (background: string): string =>
  lightnessOf(channelsOf(background) ?? []) <= MIDDLE_LIGHTNESS ? Colors.white : Colors.black;
